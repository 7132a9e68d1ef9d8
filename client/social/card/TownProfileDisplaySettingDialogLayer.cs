/*
 * Lets the player choose what the card shows, with one button group for each of three flags. The
 * groups start from the flags, and only the confirm button writes them back, so leaving in another
 * way changes nothing. No request is made here: TownMyProfileLayer sends the flags when the card
 * closes.
 */
namespace Korvane.Town.Profile;

/// <summary>What others see on the card. In each group the first button shows and the second hides.</summary>
public sealed class TownProfileDisplaySettingDialogLayer : ViewLayer<BaseChangeProfileProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButtonGroup pvpRankingSetting = null!;
    public CommonPushButtonGroup produceStageSetting = null!;
    public CommonPushButtonGroup multiPvpRankingSetting = null!;

    protected override void OnLayerAppearOnce()
    {
        // The working copy's own object, so what is written to it below reaches the card.
        var shown = Properties.ChangeDifferenceProfile!.DisplaySetting;
        pvpRankingSetting.SelectedIndex(shown.is_pvp_ranking_display ? 0 : 1);
        produceStageSetting.SelectedIndex(shown.is_cleared_max_stage_display ? 0 : 1);
        multiPvpRankingSetting.SelectedIndex(shown.is_multi_pvp_ranking_display ? 0 : 1);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            shown.is_pvp_ranking_display = IsOn(pvpRankingSetting);
            shown.is_cleared_max_stage_display = IsOn(produceStageSetting);
            shown.is_multi_pvp_ranking_display = IsOn(multiPvpRankingSetting);
            dialog.Close();
        });
        this.OpenUntilClosed(dialog);
    }

    /// <summary>
    /// With no button selected this compares null with 0, which is false, so the flag is saved as
    /// hidden.
    /// </summary>
    static bool IsOn(CommonPushButtonGroup group) => group.SelectButton?.Index == 0;
}
