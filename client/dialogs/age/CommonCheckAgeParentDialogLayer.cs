/*
 * Opens a dialog whose answer is an approval when Normal1 is pressed and stays unset otherwise.
 */
namespace Korvane.Common;

/// <summary>Asks whether a parent or guardian has agreed to a purchase.</summary>
public sealed class CommonCheckAgeParentDialogLayer : ViewLayer<CheckAgeParentProperties>
{
    public CommonUniqueDialog dialog = null!;

    protected override void InitializeOnce()
    {
        if (Properties.IsFrontTop)
            this.RaiseToFrontTop();
        PopCheckAgeParentProperties answer = [];
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // Set before Close, because this same object was given to OpenUntilClosed as the
            // answer.
            answer.IsApproval = true;
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
