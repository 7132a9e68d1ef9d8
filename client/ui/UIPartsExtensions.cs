namespace Pellox.Common;

/// <summary>The widgets' events under the names by which screens observe them.</summary>
public static class UIPartsExtensions
{
    public static Observable<Unit> OnOpenedAsObservable(this CommonDialogBase dialog) => dialog.onOpened;
    public static Observable<Unit> OnClosedAsObservable(this CommonDialogBase dialog) => dialog.onClosed;
    public static Observable<ButtonType> OnClickButtonAsObservable(this CommonDialogBase dialog) => dialog.onClickButton;
    public static Observable<(int Index, bool IsOn)> OnTabChangedAsObservable(this CommonUniqueDialog dialog) => dialog.onTabChanged;

    /// <summary>Looks once a frame; the first value comes at once.</summary>
    public static Observable<bool> OnIsInteractableChangedAsObservable(this CommonPushButton button) =>
        Observable.EveryValueChanged(button, static button => (button.IsDestroyed, button.IsInteractable))
            .TakeWhile(static state => !state.IsDestroyed).Select(static state => state.IsInteractable);
}
