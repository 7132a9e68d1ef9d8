/*
 * Lets the player combine a sign and a cloth into a crest, with a live preview, and returns the
 * pair. Two CrestParts hold the ids and selections of the two tabs, and shown points to the one
 * whose tab is open. A tap on a cell changes that selection and Refresh redraws the cells, preview
 * and badges. Confirm sends the change if the caller asked for that, then Answer stores the result
 * and closes.
 */
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild;

public enum GuildIconSelectTabType { Icon, IconBackground }

/// <summary>A crest is a sign on a cloth. Each cell shows the whole crest as it would be.</summary>
public sealed class TownGuildIconSelectDialogLayer : ViewLayer<GuildIconSelectDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public GuildThumbnail preview = null!;
    public Node iconTabBadge = null!;
    public Node iconBackgroundTabBadge = null!;

    CrestParts icons = null!, backgrounds = null!, shown = null!;
    /// <summary>
    /// Stays null unless Answer ran, so a close without confirming returns no result.
    /// </summary>
    PopGuildIconSelectDialogProperties? popProperties;

    protected override void OnLayerAppearOnce()
    {
        var tables = MasterDataManager.Current;
        int[] firstIcons = [.. tables.GuildIcon.Where(row => row.IsGivingFromFirst).Select(row => row.Id)];
        int[] firstBackgrounds = [.. tables.GuildIconBackground.Where(row => row.IsGivingFromFirst).Select(row => row.Id)];
        if (Properties.IsIncludePossession)
        {
            // Owned ids without a row in the tables are dropped. The dialog opens only once the
            // reply is in.
            this.SendFirst(new GuildIconListRequest(), owned => Open(
                [.. owned.icons.Where(id => tables.GuildIcon.FirstOrDefaultWithErrorLog(id) is not null)],
                [.. owned.icon_backgrounds.Where(id => tables.GuildIconBackground.FirstOrDefaultWithErrorLog(id) is not null)]));
        }
        else
            Open(firstIcons, firstBackgrounds);

        void Open(int[] iconIds, int[] backgroundIds)
        {
            shown = icons = new(iconIds, firstIcons, Properties.SelectIconId, PlayerPrefsKeys.GuildViewedIconIds);
            backgrounds =
                new(backgroundIds, firstBackgrounds, Properties.SelectIconBackgroundId, PlayerPrefsKeys.GuildViewedIconBackgroundIds);
            scroll.Fill<GuildSelectIconCell>(OnUpdateCell);
            // Open fills no list directly; the cells come through Refresh, which runs on a tab
            // change or a tap. The listeners are therefore attached before the dialog opens.
            dialog.OnTabChanged.AddListener(OnTabChanged);
            dialog.OnAnswer(ButtonType.Normal1, Confirm);
            dialog.OnClosed.AddListener(() => CloseView(popProperties));
            dialog.Open();
        }
    }

    void OnTabChanged(int index, bool isOpen)
    {
        // The event also reports the tab being left, which needs no work.
        if (!isOpen)
            return;
        shown = index == (int)GuildIconSelectTabType.Icon ? icons : backgrounds;
        // Sorting happens on opening a tab and not on a tap, so cells don't jump while the player
        // chooses. With 1, 2 and 3 on offer and 3 selected, the order becomes 3, 1, 2.
        shown.PutSelectedFirst();
        Refresh();
        scroll.ScrollToTop();
    }

    void OnUpdateCell(GuildSelectIconCell cell)
    {
        var id = shown.Ids[cell.Index];
        // The cell's own id fills the open tab's half and the other half is the current selection,
        // so a newly chosen cloth appears behind every sign.
        var (iconId, backgroundId) = shown == icons ? (id, backgrounds.SelectedId) : (icons.SelectedId, id);
        cell.Setup(iconId, backgroundId, id == shown.SelectedId, shown.IsNew(id), () =>
        {
            // Selecting also marks a new part as viewed, so it must come before Refresh, which
            // works out the badges.
            shown.Select(id);
            Refresh();
        });
    }

    void Refresh()
    {
        scroll.Setup(shown.Ids.Length);
        preview.SetupIcon(icons.SelectedId, backgrounds.SelectedId, isFadeAnimation: false);
        iconTabBadge.SetActive(icons.Ids.Any(icons.IsNew));
        iconBackgroundTabBadge.SetActive(backgrounds.Ids.Any(backgrounds.IsNew));
    }

    void Confirm()
    {
        var (iconId, backgroundId) = (icons.SelectedId, backgrounds.SelectedId);
        // An unchanged pair is answered without a request.
        if (Properties.IsRequestIconChange && (iconId, backgroundId) != (MyGuild.Guild.icon_id, MyGuild.Guild.icon_background_id))
            this.Send(new GuildIconChangeRequest { icon_id = iconId, icon_background_id = backgroundId }, _ => Answer());
        else
            Answer();
    }

    void Answer()
    {
        popProperties = new() { SelectIconId = icons.SelectedId, SelectIconBackgroundId = backgrounds.SelectedId };
        dialog.Close();
    }
}
