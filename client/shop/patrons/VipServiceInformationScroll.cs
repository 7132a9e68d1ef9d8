/*
 * Pages through the ranks, with one model and one cell for each row of the level table. Setup
 * builds the models and moves to the player's rank; from then on fixedScroll reports page changes
 * to SetPage. SetPage updates the arrows and publishes the rank on the Town's broker, where the
 * surrounding dialog listens.
 */
using SkiaSharp;

namespace Korvane.Common.Vip;

/// <summary>On the Town's broker: the page of this rank is showing.</summary>
public readonly record struct PageChangeMessage(int VipLevel);

/// <summary>A page for each Patron Rank.</summary>
public sealed class VipServiceInformationScroll : Component
{
    public InfiniteGridScroll scroll = null!;
    public FixedScroll fixedScroll = null!;
    public CommonPushButton leftButton = null!;
    public CommonPushButton rightButton = null!;
    public SKColor defaultColor;
    public SKColor emphasizedColor;

    VipServiceInformationModel[] models = [];

    public void Setup(int startVipLevel)
    {
        models = [.. MasterDataManager.Current.VipLevel.Select(
            row => new VipServiceInformationModel(row, TagOf(defaultColor), TagOf(emphasizedColor)))];
        // FindIndex gives -1 for a rank missing from the table, which Max turns into the first
        // page.
        var page = Math.Max(0, Array.FindIndex(models, model => model.Level == startVipLevel));
        scroll.Setup(models.Length);
        fixedScroll.SetMaxPage(models.Length);
        // Called directly, so the arrows and the published rank are right whether or not the jump
        // reports a page change.
        SetPage(page);
        fixedScroll.JumpPage(page);
    }

    protected override void OnCreated()
    {
        scroll.Fill<VipServiceInformationCell>(cell => cell.Setup(models[cell.Index]));
        fixedScroll.OnPageChange.AddListener(SetPage);
        fixedScroll.OnEndMove.AddListener((_, page) =>
        {
            // Pages left behind return to their top, while the one landed on keeps its position.
            foreach (var cell in scroll.GetCellList().OfType<VipServiceInformationCell>().Where(cell => cell.Index != page))
                cell.vipBonusScroll.Position = Vector2.Zero;
        });
        leftButton.OnClickUp.AddListener(() => fixedScroll.PreviousPage());
        rightButton.OnClickUp.AddListener(fixedScroll.NextPage);
    }

    /// <summary>
    /// Red 255, green 128 and blue 0 give #ff8000; alpha is dropped.
    /// </summary>
    static string TagOf(SKColor color) => $"#{color.Red:x2}{color.Green:x2}{color.Blue:x2}";

    void SetPage(int page)
    {
        // Of three pages, the first hides the left arrow and the last, page 2, the right one; a
        // single page hides both.
        leftButton.Node.SetActive(page > 0);
        rightButton.Node.SetActive(page < models.Length - 1);
        // An index outside the models, as when the table is empty, publishes nothing.
        if (models.ElementAtOrDefault(page) is { } shown)
            TownBroker.Current.Publish(new PageChangeMessage(shown.Level));
    }
}

public sealed class VipServiceInformationCell : InfiniteGridCell
{
    public Text vipRankText = null!;
    public Text totalVipPointText = null!;
    public Text vipBonusText = null!;
    public Text vipLoginBonusText = null!;
    public ScrollArea vipBonusScroll = null!;

    public void Setup(VipServiceInformationModel model)
    {
        vipRankText.Set(model.Level);
        totalVipPointText.Set(model.TotalVipPoint);
        vipBonusText.Value = model.BonusText;
        vipLoginBonusText.Value = model.LoginBonustText is "" ? LocalizationText.Get("patron.daily.none") : model.LoginBonustText;
        // A cell set up again for another rank would otherwise keep the scroll position of the one
        // before.
        vipBonusScroll.Position = Vector2.Zero;
    }
}
