/*
 * Shows a single text from the tutorial data: the dialog type in the properties picks the row, its
 * text and title fill the dialog, and the view closes once the dialog reports that it has closed.
 */
namespace Korvane.Tutorial;

public sealed class TutorialTextDialogProperties : Properties
{
    public const string ViewName = "TutorialTextDialog";

    public TutorialDialogType DialogType { get => Get<TutorialDialogType>("DialogTypeKey"); set => Set("DialogTypeKey", value); }
}

/// <summary>A word of explanation from the game data.</summary>
public sealed class TutorialTextDialogLayer : ViewLayer<TutorialTextDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text bodyText = null!;

    protected override void OnLayerAppearOnce()
    {
        if (MasterDataManager.Current.TutorialDialog.RequiredWith(row => row.DialogType, Properties.DialogType) is not { } row)
        {
            // No row means no dialog and so no closed event, which would otherwise end the view.
            CloseViewWhenOnTop();
            return;
        }

        bodyText.Value = row.Text;
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open(new(row.Title));
    }
}
