/*
 * Turns one CommonDialogProperties into an open message box and reports one answer to the screen
 * below. OnLayerAppearOnce applies the settings and subscribes, then opens the dialog. A press
 * arrives in OnAnswer, which stores the answer in popProperties before it runs an action or closes
 * anything. The primary button can queue a task instead, and the dialog then closes on its
 * success. Closing ends in Leave, which pops the view with the stored answer.
 */
namespace Pellox.Common;

/// <summary>The message box of the whole game: <c>ViewDirector.Push("CommonDialog", new CommonDialogProperties { … })</c>.</summary>
public sealed class CommonDialogLayer : ViewLayer<CommonDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text messageText = null!;

    /// <summary>Takes the message if that has more lines than <see cref="messageText"/> allows.</summary>
    public Text longMessageText = null!;

    public CommonPushButton checkBox = null!;

    /// <summary>
    /// Still null if the dialog closes with no button pressed; the pop then carries no answer.
    /// </summary>
    PopCommonDialogProperties? popProperties;
    ITask? primaryTask;

    protected override void OnLayerAppearOnce()
    {
        Sort();
        dialog.IsDisableBgButton = Properties.IsDisableBgButton;
        dialog.OnClickButton.Subscribe(OnAnswer).AddTo(this);
        dialog.OnOpened.Subscribe(_ => Properties.OnOpened?.Invoke()).AddTo(this);
        dialog.OnClosed.Subscribe(_ => Leave()).AddTo(this);
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.SeCueName = Properties.PrimaryButtonSeCue ?? "";
        if (Properties.Icon is { } icon)
            dialog.titleIcon?.Picture = BuiltIn.Load<Sprite>($"Built-in/Icons/{icon}");

        ShowMessage(Properties.Message ?? "");
        ShowCheckBox();
        dialog.Open(new Parameters(Properties.Title ?? "", Answers(), subTitle: Properties.SubTitle ?? "")
        {
            UseBuiltinTitleText = Properties.UseBuiltinTitleText,
        });
    }

    /// <summary>
    /// A null or unknown layer name fails to parse and leaves the choice to IsFrontTop, which also
    /// raises the order by one.
    /// </summary>
    void Sort()
    {
        if (Enum.TryParse<SortingLayer>(Properties.SortingLayerName, out var layer))
            CanvasPanel.Layer = layer;
        else if (Properties.IsFrontTop)
            (CanvasPanel.Layer, CanvasPanel.Order) = (SortingLayer.FrontTop, CanvasPanel.Order + 1);
    }

    void ShowMessage(string message)
    {
        // The anchors run in rows of three, so the remainder is the column: MiddleRight is 5, 5 %
        // 3 = 2, hence Right. The row has no effect here.
        var column = (int)Properties.MessageAlignment % 3;
        (messageText.Value, messageText.Align) = (message, column switch { 0 => Align.Left, 1 => Align.Center, _ => Align.Right });
        // Can only be asked once the text is set. The long text gets the same words but keeps its
        // own alignment.
        if (!messageText.IsCutShort)
            return;
        longMessageText.Value = message;
        Node.SetState("long", true);
    }

    void ShowCheckBox()
    {
        checkBox.Node.SetActive(Properties.CheckButtonAction is not null);
        if (!string.IsNullOrEmpty(Properties.CheckBox))
            checkBox.LabelText = LocalizationText.Get(Properties.CheckBox);
        checkBox.SetStateOn(Properties.IsOnCheckBox);
        checkBox.OnClickUp.Subscribe(_ => Properties.CheckButtonAction?.Invoke(checkBox.IsOn)).AddTo(this);
    }

    ButtonParameters[] Answers() => Array.FindAll<ButtonParameters>(
    [
        new(ButtonType.Back, Properties.BackButton),
        new(ButtonType.Normal1, Properties.PrimaryButton),
        new(ButtonType.Normal2, Properties.SecondaryButton),
        new(ButtonType.Alert, Properties.AlertButton),
        new(ButtonType.Any, Properties.AnyButton),
        new(ButtonType.RevarseBack, Properties.ReverseBackButton),
    ], answer => !string.IsNullOrEmpty(answer.LabelName));

    void OnAnswer(ButtonType type)
    {
        // The last arm takes Back and every type not listed. RevarseBack reports Back too, so the
        // screen below cannot tell the two apart.
        var (answer, action) = type switch
        {
            ButtonType.Normal1 => (ViewButtonType.Primary, Properties.PrimaryButtonAction),
            ButtonType.Normal2 => (ViewButtonType.Secondary, Properties.SecondaryButtonAction),
            ButtonType.Alert => (ViewButtonType.Alert, Properties.AlertButtonAction),
            ButtonType.Any => (ViewButtonType.Any, Properties.AnyButtonAction),
            ButtonType.RevarseBack => (ViewButtonType.Back, Properties.ReverseBackButtonAction),
            _ => (ViewButtonType.Back, Properties.BackButtonAction),
        };
        popProperties = new() { ViewName = Properties.ViewName, IsRefresh = Properties.IsRefresh, ClickButtonType = answer };
        if (type == ButtonType.Normal1 && Properties.PrimaryButtonActionAsync is { } task)
        {
            // Returns without closing, since CloseOnSuccess does that later.
            StartPrimary(task);
            return;
        }
        action?.Invoke();
        if (!Properties.IsLockOpened)
            dialog.Close();
    }

    // A second press while the task is queued would run it twice.
    void StartPrimary(ITask task)
    {
        var queue = TaskQueue.Current;
        // Looks at the whole queue, not just this task. Once the queue is empty, another press
        // adds the task again.
        if (primaryTask is not null && queue.HasTasks())
            return;
        primaryTask = queue.Add(task);
        RoutineRunner.Run(CloseOnSuccess(task), this);
    }

    IEnumerator CloseOnSuccess(ITask task)
    {
        // A task that is done without success keeps this waiting, so the dialog stays open and the
        // player can press again.
        while (task is not { IsDone: true, TaskResult: TaskResult.Success })
            yield return null;
        if (!Properties.IsLockOpened)
            dialog.Close();
    }

    void Leave()
    {
        CloseView(popProperties);
        Properties.OnClosed?.Invoke();
    }
}
