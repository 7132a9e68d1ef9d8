/*
 * Asks before a supper spills over, showing the pot's size and the overflow. The answer starts as
 * Back and becomes Normal1 only through the button, so closing the dialog otherwise counts as a
 * refusal.
 */
namespace Pellox.Town.Backstage;

public sealed class TownBackstageOverflowConfirmDialogLayer : ViewLayer<TownBackstageOverflowConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text messageText = null!;

    protected override void OnLayerAppearOnce()
    {
        var (galley, answer) = (BackstageUtility.Galley, new TownBackstageOverflowConfirmPopProperties { ButtonType = ButtonType.Back });
        // Without the supper or the pot there is nothing to ask, so the layer closes unopened.
        if (MasterDataManager.Current.BackstageBoxLunch.FirstOrDefault(Properties.BoxLunchId) is not { } lunch
            || galley.Gauge is not { } pot)
        {
            CloseViewWhenOnTop();
            return;
        }
        messageText.Format(pot.max_gauge_point, pot.GetOverflowPoint(galley.IsPaused(), lunch.RecoveryGaugePoint));
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            answer.ButtonType = ButtonType.Normal1;
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
