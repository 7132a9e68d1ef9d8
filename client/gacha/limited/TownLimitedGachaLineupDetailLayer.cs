/*
 * Asks the server for a tombola's tubs and shows one tab for each, with its prizes, its counts and
 * what opens the next tub. The answer goes to Open, which keeps the tubs, marks the present one
 * and opens the dialog there. The tab event then calls UpdateLineup, the one place that fills in a
 * tub, and the scroll cells read from the tub it has stored in shown.
 */
using Korvane.Common;

namespace Pellox.Town.LimitedGacha;

/// <summary>What lies in each tub of a tombola. Every lot is as likely as any other, so these counts are the odds.</summary>
public sealed class TownLimitedGachaLineupDetailLayer : ViewLayer<TownLimitedGachaLineupDetailProperties>
{
    public CommonUniqueDialog dialog = null!;
    public List<Node> currentIcons = [];
    public LimitedGachaPickupInformation pickupInformation = null!;
    public Text pickupCountText = null!;
    public Text normalCountText = null!;
    public InfiniteGridScroll scroll = null!;
    public Text resetConditionText = null!;
    public CommonPushButton cautionButton = null!;

    LimitedGachaLineup[] lineups = [];
    LimitedGachaLineup shown = new();

    protected override void InitializeOnce()
    {
        scroll.Fill<LimitedGachaLineupItemCell>(cell => cell.Setup(new(shown.normal_items[cell.Index]), !shown.is_current));
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.OnTabChanged.AddListener((index, isOpen) =>
        {
            // Tabs beyond the tubs received are passed over, as is the event of a tab that is
            // closing.
            if (isOpen && index < lineups.Length)
                UpdateLineup(lineups[index]);
        });
        cautionButton.OnClickUp.AddListener(() => ViewDirector.Push("CommonInformationComponent", new CommonInformationProperties
        {
            DialogTitle = LocalizationText.Get("tombola.rules.title"), DirectBodyText = LocalizationText.Get("tombola.rules"),
        }));
    }

    protected override void OnLayerAppearOnce() => this.SendFirst(
        new LimitedGachaLineupRequest { limited_gacha_id = Properties.LimitedGachaId },
        response => Open(response.lineups),
        error => LimitedGachaErrors.Show(this, error));

    void Open(LimitedGachaLineup[] all)
    {
        // There are no more tabs than icons, so later tubs are cut off.
        lineups = [.. all.Take(currentIcons.Count)];
        // The first tub that is current or endless counts as the present one, else the last. With
        // three tubs and no match, present is 2; with none at all it is -1, which lights no icon,
        // and the start tab is held at 0.
        var found = Array.FindIndex(lineups, lineup => lineup.is_current || lineup.is_infinity);
        var present = found >= 0 ? found : lineups.Length - 1;
        foreach (var (index, icon) in currentIcons.Index())
            icon.SetActive(index == present);
        dialog.Open(new Parameters
        {
            StartTabIndex = Math.Max(0, present),
            ContentParameters = [.. lineups.Select(lineup =>
                new ContentParameters(
                    null, LocalizationText.Format(lineup.is_infinity ? "tombola.tub.endless" : "tombola.tub", lineup.count)))],
        });
    }

    void UpdateLineup(LimitedGachaLineup lineup)
    {
        // Set first, because ShowCounts and the scroll cells read it.
        shown = lineup;
        pickupInformation.Setup([.. lineup.pickup_items.Select(item => new PickupModel(item))], !lineup.is_current);
        ShowCounts(pickupCountText, lineup.pickup_items);
        ShowCounts(normalCountText, lineup.normal_items);
        scroll.Setup(lineup.normal_items.Length);
        // The order of the cases matters: a last tub that isn't endless has no next one, whatever
        // prizes it holds.
        resetConditionText.SetLocalizationKey(lineup == lineups[^1] && !lineup.is_infinity ? "tombola.next.none"
            : lineup.pickup_items is [] ? "tombola.next.all"
            : "tombola.next.pickup");
    }

    void ShowCounts(Text text, LimitedGachaLotItem[] items)
    {
        text.Node.SetActive(shown.is_current);
        text.Format(items.Sum(item => item.left_count), items.Sum(item => item.appear_count));
    }
}

public sealed class TownLimitedGachaLineupDetailProperties : Properties
{
    public int LimitedGachaId { get => Get<int>("KeyLimitedGachaId"); set => Set("KeyLimitedGachaId", value); }
}
