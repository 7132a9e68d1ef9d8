/*
 * Ties an answer type to a push button, so that a window can find, caption and colour its answers
 * by type. OnCreated derives the click sound from that type.
 */
namespace Pellox.Common;

/// <summary>One of a window's answers.</summary>
public sealed class CommonDialogButton : Component
{
    public ButtonType buttonType = ButtonType.Normal1;
    public CommonPushButton pushButton = null!;

    public ButtonType ButtonType => buttonType;
    public CommonPushButton Button => pushButton;
    public string NameText { get => pushButton.LabelText; set => pushButton.LabelText = value; }
    public bool IsInteractable { get => pushButton.IsInteractable; set => pushButton.IsInteractable = value; }

    /// <summary>Takes the place of the sound that its type has.</summary>
    public string SeCueName { get => pushButton.seCueName; set => pushButton.seCueName = value; }

    public void Set(string? labelName)
    {
        // Null keeps the caption that the layout or an earlier call gave.
        if (labelName is not null)
            NameText = labelName;
    }

    public void SetButtonInteractableColor(bool interactableColor) => pushButton.SetColor(interactableColor);

    protected override void OnCreated()
    {
        // RevarseBack keeps whatever sound the push button already has.
        if (buttonType != ButtonType.RevarseBack)
            pushButton.sound = buttonType == ButtonType.Back ? SeType.Cancel : SeType.Ok;
    }
}
