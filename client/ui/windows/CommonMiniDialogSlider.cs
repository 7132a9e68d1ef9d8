/*
 * Keeps a number text in step with a slider and reports the slider's amount on OK. Closing instead
 * reports initializeValue, so the owner gets back the amount it named in Setup.
 */
namespace Pellox.Common;

/// <summary>A small panel that asks for an amount.</summary>
public sealed class CommonMiniDialogSlider : CommonMiniDialog
{
    public CommonSlider slider = null!;
    public Text valueText = null!;
    public Text maxText = null!;

    int initializeValue;
    Action<int>? onValueChanged;

    public Observable<int> OnClickOkAsObservable => okButton.OnClickUp.Select(_ => slider.Value);
    /// <summary>
    /// Null if the panel has no close button.
    /// </summary>
    public Observable<int>? OnClickCloseAsObservable => closeButton?.OnClickUp.Select(_ => initializeValue);

    /// <param name="initializeValue">What closing reports, whatever the slider shows.</param>
    public void Setup(int min, int max, int value, int initializeValue, Action<int>? onValueChanged = null)
    {
        slider.Initialize(min, max, value, OnValueChangedSlider);
        maxText.Set(max);
        (this.initializeValue, this.onValueChanged) = (initializeValue, onValueChanged);
        // Called after the fields are stored, so that the new callback also receives the starting
        // value.
        OnValueChangedSlider();
    }

    public void OnValueChangedSlider()
    {
        valueText.Set(slider.Value);
        // Enabled before the callback, which may then forbid this amount through
        // OkButtonInteractableChange.
        okButton.IsInteractable = true;
        onValueChanged?.Invoke(slider.Value);
    }

    public void OkButtonInteractableChange(bool isInteractable) => okButton.IsInteractable = isInteractable;

    public void SetColorOkButton(bool interactableColor) => okButton.SetColor(interactableColor);
}
