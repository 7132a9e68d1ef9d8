/*
 * Gives screens a uniform way to subscribe to what widgets report. Nearly all of it hands on a
 * stream that the widget itself holds, so nothing is buffered or filtered here. A push button's
 * interactable state is polled instead, as a pair with its destroyed flag. Because that flag is
 * part of the watched value, destroying the button counts as a change even if its interactable
 * state stays the same, and that change ends the stream without being passed on.
 */
namespace Pellox.Common;

/// <summary>The widgets' events under the names by which screens observe them.</summary>
public static class UIPartsExtensions
{
    public static Observable<Unit> OnOpenedAsObservable(this CommonDialogBase dialog) => dialog.onOpened;
    public static Observable<Unit> OnClosedAsObservable(this CommonDialogBase dialog) => dialog.onClosed;
    public static Observable<ButtonType> OnClickButtonAsObservable(this CommonDialogBase dialog) => dialog.onClickButton;
    /// <summary>
    /// Needs the unique dialog itself; a reference of the base type, enough for the three above,
    /// won't do.
    /// </summary>
    public static Observable<(int Index, bool IsOn)> OnTabChangedAsObservable(this CommonUniqueDialog dialog) => dialog.onTabChanged;

    public static Observable<InfiniteGridCell> OnCellCreatedAsObservable(this ScrollSettings settings) => settings.onCellCreated;
    public static Observable<InfiniteGridCell> OnCellUpdatedAsObservable(this ScrollSettings settings) => settings.onCellUpdated;

    public static Observable<Pointer> OnBeginAsObservable(this DragDetector detector) => detector.OnBegin;
    public static Observable<Pointer> OnMoveAsObservable(this DragDetector detector) => detector.OnMove;
    public static Observable<Pointer> OnEndAsObservable(this DragDetector detector) => detector.OnEnd;
    public static Observable<Pointer> OnInitializePotentialAsObservable(this DragDetector detector) => detector.OnInitializePotential;

    public static Observable<int> OnPageChangeAsObservable(this FixedScroll pager) => pager.onPageChange;
    /// <summary>
    /// Carries both ends of the move, where the page change above gives a single number.
    /// </summary>
    public static Observable<(int From, int To)> OnBeginMoveAsObservable(this FixedScroll pager) => pager.onBeginMove;
    public static Observable<(int From, int To)> OnEndMoveAsObservable(this FixedScroll pager) => pager.onEndMove;

    /// <summary>Looks once a frame; the first value comes at once.</summary>
    public static Observable<bool> OnIsInteractableChangedAsObservable(this CommonPushButton button) =>
        Observable.EveryValueChanged(button, static button => (button.IsDestroyed, button.IsInteractable))
            .TakeWhile(static state => !state.IsDestroyed).Select(static state => state.IsInteractable);
}
