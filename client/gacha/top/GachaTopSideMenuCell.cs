/*
 * Shows one gacha menu as a poster with its picture, title, kind and badges, and publishes the
 * menu's id when pressed.
 */
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha.Top;

public sealed class GachaTopSideMenuCell : GachaPosterCell
{
    public Text kindText = null!;
    public CommonBadge newBadge = null!;

    int menuId;

    public void Setup(GachaMenuMenuGroup menuGroup, bool isSelected, bool isNew)
    {
        menuId = menuGroup.id;
        var picture = ResourcePaths.Format(PathType.GachaBanner, menuId, ResourcePaths.LanguageSuffix);
        Show(GachaMenuTexts.Title(menuGroup), picture, menuGroup.EndAt, isSelected, hasBadge: menuGroup.is_free_playable);
        kindText.Value = GachaMenuTexts.Kind(menuGroup);
        // A menu that can be played free already has its badge from Show, so it isn't marked new
        // as well.
        newBadge.SetActive(isNew && !menuGroup.is_free_playable);
        // For a rank-up gacha that resets, the time left counts to ResetAt instead of the EndAt
        // given to Show above.
        if (menuGroup is not { GachaType: GachaType.rankup_gacha, HasResetAt: true })
            return;
        banner.RemainingTimeGo.SetActive(true);
        banner.OverrideRemainingText.Value =
            LocalizationText.Format("gacha.tiers.reset", TimeUtility.GetRemainingTimeString(menuGroup.ResetAt));
    }

    protected override void OnClick() => TownBroker.Current.Publish(new ClickSideMenuMessage(menuId));
}
