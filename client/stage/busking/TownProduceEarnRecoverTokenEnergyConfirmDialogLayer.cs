/*
 * Asks for a last yes before a unit is given up. The answer object is handed over before any
 * press, and Normal1 alone sets IsOk, so closing another way brings no yes.
 */
namespace Korvane.Town.ProduceEarn;

public sealed class TownProduceEarnRecoverTokenEnergyConfirmDialogLayer : ViewLayer<ProduceEarnRecoverTokenEnergyConfirmDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public AvatarThumbnail avatarThumbnail = null!;

    protected override void OnLayerAppearOnce()
    {
        var answer = new PopProduceEarnRecoverTokenEnergyConfirmDialogProperties();
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            answer.IsOk = true;
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
        avatarThumbnail.Setup(Properties.AvatarThumbnailModel!);
    }
}
