/*
 * Decides whether drill steps may start, and then drives them. A press goes to OnClickStart, which
 * refuses, asks or begins; answers return through OnLayerResumeFrom, which leads to the next
 * question or to Begin. Begin requests a skip, runs a single step, or sets State to Auto, after
 * which OnUpdate calls Tick at intervals. Run draws the steps and sets State, which tells whether
 * the ticking goes on or the player must judge the result.
 */
using Korvane.Common;

namespace Korvane.Town.Member.Training;

// From the press on the red button, through what is asked first, to the steps themselves.
public sealed partial class TownMemberTrainingDialogLayer
{
    /// <summary>What the player has said yes to on this visit. Another item for the same rank is asked for anew.</summary>
    readonly HashSet<(UnitTrainingType, TrainingItemRank, ItemType, int)> confirmed = [];

    double secondsToNextTick;
    /// <summary>
    /// While true, a Tick that is still in Auto after its run submits instead of going on. Begin
    /// clears it.
    /// </summary>
    bool isNeedWaitTraining;

    bool LacksSkipCount => SelectedType == UnitTrainingType.skip && autoButtons.ExecutedCount <= 0;
    bool CanStart => IsTrainingPossible && !LacksSkipCount;

    (UnitTrainingType, TrainingItemRank, ItemType, int) Choice =>
        (SelectedType, itemButtons.SelectedItem.TrainingRank, itemButtons.SelectedItem.ItemType, itemButtons.SelectedItem.Id);

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        var tag = properties is PopCommonDialogProperties { ClickButtonType: ViewButtonType.Primary } answer ? answer.ViewName : null;
        var isPaymentAgreed = tag == Constants.MoneyOrCoinConfirmationDialog
            || properties is PopCommonCoinConfirmDialogProperties { IsOk: true };
        // Types other than normal need a second yes: agreeing to the payment leads to
        // AskAboutAuto, and the answer to that leads to Begin. A refusal matches neither branch,
        // so nothing starts.
        if (isPaymentAgreed && SelectedType != UnitTrainingType.normal)
            AskAboutAuto();
        else if (isPaymentAgreed || tag == Constants.AutoConfirmationDialog)
            Begin();
    }

    /// <summary>
    /// The countdown stands last in the condition, so it runs only in Auto with the sheet open and
    /// on top. Begin sets it to 0, which makes the first tick come on the next such frame.
    /// </summary>
    protected override void OnUpdate()
    {
        // A question about a failed request doesn't pause the sheet below, but nothing may be spent behind it.
        if (State != TrainingState.Auto || dialog.DialogState != DialogState.Opened || View is not { IsTopView: true }
            || (secondsToNextTick -= Time.Delta) > 0)
            return;
        secondsToNextTick = trainingSpanMilliseconds / 1000;
        Tick();
    }

    static string Words(string suffix, params ReadOnlySpan<object?> args) =>
        LocalizationText.Format($"TownMemberTrainingDialogLayer-{suffix}", args);

    /// <summary>
    /// The tag comes back as the answer's ViewName, by which OnLayerResumeFrom tells the questions
    /// apart.
    /// </summary>
    static CommonDialogProperties Question(string tag, string title, string message) => new()
    {
        ViewName = tag,
        Title = title,
        Message = message,
        Icon = "potion",
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
    };

    void OnClickStart()
    {
        if (IsDeciding)
            return;
        // This comes before CanStart, which is also false without a seed: in the other order the
        // press would end in a toast and never reach StartOver.
        if (CurrentExecution is not { IsSeeded: true })
            StartOver();
        else if (subUnitStatus is { IsStatusMax: true })
            this.ShowLocalizedToast("drills.verdict.max");
        else if (!CanStart)
            this.ShowToast(Words(LacksSkipCount ? "40" : "31"));
        else if (confirmed.Contains(Choice))
            Begin();
        else if (itemButtons.SelectedItem.ItemType != ItemType.consumable_item)
            AskAboutPayment(itemButtons.SelectedItem);
        else if (SelectedType != UnitTrainingType.normal)
            AskAboutAuto();
        else
            Begin();
    }

    void AskAboutPayment(TrainingItemModel item)
    {
        var currency = item.ItemType.ToName(item.Id);
        if (item.ItemType.IsHime())
        {
            ViewDirector.Push("CommonCoinConfirmDialog", new CommonCoinConfirmDialogProperties
            {
                ConfirmMessage = Words("ConfirmMessage", currency, item.UseQuantity, itemButtons.Current.Name),
                Quantity = item.UseQuantity,
                AddCommentLocalizations =
                    SelectedType == UnitTrainingType.normal ? [] : ["TownMemberTrainingDialogLayer-CommentMessageHime"],
            });
            return;
        }
        var question = Question(Constants.MoneyOrCoinConfirmationDialog, Words("33"), Words("29", currency, item.UseQuantity));
        question.PrimaryButtonSeCue = SeType.UseCoinConfirm.ToCueName();
        ViewDirector.Push("CommonDialog", question);
    }

    void AskAboutAuto()
    {
        // Only a skip has a known total to show: 30 steps at 200 each are announced as 6000.
        var (item, count) = (itemButtons.SelectedItem, autoButtons.ExecutedCount);
        var message = SelectedType == UnitTrainingType.skip
            ? Words("41", count, item.ItemType.ToName(item.Id), item.UseQuantity * count)
            : Words("30");
        ViewDirector.Push("CommonDialog", Question(Constants.AutoConfirmationDialog, Words("34"), message));
    }

    void Begin()
    {
        // The answer comes later than the press, so the conditions are checked again; if they no
        // longer hold, nothing starts and no toast is shown.
        if (!CanStart || State != TrainingState.Select)
            return;
        SeType.TrainingStart.Play();
        if (SelectedType == UnitTrainingType.skip)
        {
            RequestSkip();
            return;
        }
        // A skip has returned above and is never remembered, so each one is asked about again.
        confirmed.Add(Choice);
        if (SelectedType == UnitTrainingType.normal)
            Run(Constants.MinExecutedCount, TrainingState.Save);
        else
            (State, secondsToNextTick, isNeedWaitTraining) = (TrainingState.Auto, 0, false);
    }

    void Tick()
    {
        var isBulk = SelectedType == UnitTrainingType.bulk;
        if (IsTrainingPossible)
        {
            var steps = isBulk ? Constants.QuickAutoExecutedCount : Constants.NormalAutoExecutedCount;
            // IsTrainingPossible guarantees at least one affordable step. With means for 7, a bulk
            // tick runs 7 instead of 10.
            Run((int)Math.Min(steps, itemButtons.SelectedItem.MaxExecutableCount), TrainingState.Auto);
        }
        else
            isNeedWaitTraining = true;
        // After a failure Run has set Save, and the step must wait for the player's word rather
        // than be submitted here.
        if (State != TrainingState.Auto)
            return;

        subUnitStatus!.OnSave();
        // Otherwise an interim report is due after 10 steps, or 100 in bulk. The count may pass
        // that mark while another report is pending, hence a minimum and not an exact match.
        if (isNeedWaitTraining)
            Submit(isApply: true);
        else if (IsTrainingPossible && reports is []
            && CurrentExecution!.ExecutionCountExcludingUnsent >= Constants.GetPassingExecutedCount(isBulk))
            Flush();
    }

    void Run(int steps, TrainingState afterSuccess)
    {
        var execution = CurrentExecution!;
        execution.Training(subUnitStatus!, steps, SelectedType, itemButtons.SelectedItem);
        // Must precede Refresh, which picks the buttons and the shown result by State.
        State = execution.IsSuccess ? afterSuccess : TrainingState.Save;
        Refresh();
        SeType.Training.Play();
        columns.verdictPop.PlayAnimation();
        if (!execution.IsSuccess)
            memberProfile.Sigh();
        else if (execution.SuccessExecutionCount <= steps)
            memberProfile.Cheer();
    }

    // Only a submit brings the unit back, and a submit needs a step: right after an interim report, one more is run.
    void Stop()
    {
        // The next Tick then makes one more run, up to ten steps in bulk, and submits. If that run
        // fails, the player decides instead.
        if (CurrentExecution is { ExecutionCount: 0 } && IsTrainingPossible)
            isNeedWaitTraining = true;
        else
            Submit(isApply: true);
    }
}
