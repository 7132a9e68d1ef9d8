/*
 * Queues training reports, sends them one at a time and takes up the answers. Submit ends a run,
 * and Flush reports steps without ending it; both go through Report, which sends a report at once
 * if the queue was empty and otherwise leaves it to the answer before it. Status and skip requests
 * stay outside the queue and hold asking instead. If a request is given up, StartOver drops queued
 * reports and drawn steps and asks for the status again. PossessionOf bridges the gap between what
 * was drawn and what has been answered.
 */
namespace Korvane.Town.Member.Training;

// What the server is told. Each report waits for the answer to the one before, since one that is given up voids all that follow.
public sealed partial class TownMemberTrainingDialogLayer
{
    /// <summary>
    /// Held for status and skip requests. IsDeciding joins it with the queued submits, as all of
    /// these bring seeds.
    /// </summary>
    readonly Holders asking = new();

    /// <summary>Those that have no answer yet. Only the first has been sent.</summary>
    readonly List<PendingReport> reports = [];

    /// <summary>
    /// Kept so that a second failure does not start another recovery beside the one still running.
    /// </summary>
    Routine recovery = Routine.Ended;
    bool isClosed;

    /// <summary>Steps have counted through an interim report, whose answer does not bring the unit.</summary>
    bool isUnitStale;

    /// <summary>An answer is awaited that brings new seeds; no step may be drawn meanwhile.</summary>
    bool IsDeciding => asking.Any || reports.Exists(static report => report.IsSubmit);

    /// <summary>
    /// Takes off the stored count what steps have used but no answer has confirmed. With 20 stored,
    /// 2 used per step, 3 steps unreported and 2 in the queue, it gives 20 - 6 - 4 = 10.
    /// </summary>
    long PossessionOf(ItemType type, int id)
    {
        return type.ToPossession(id)
            - trainingExecutionList.Values.Sum(execution => Owed(execution.LastSelectedTrainingItem, execution.ExecutionCount))
            - reports.Sum(report => Owed(report.Item, report.Steps));

        // Compares type and id together, since an id alone does not tell items of different types
        // apart.
        long Owed(TrainingItemModel? item, int steps) =>
            item is not null && (item.ItemType, item.Id) == (type, id) ? item.UseQuantity * steps : 0;
    }

    void RequestStatus() => this.SendFirst(new UnitTrainingStatusRequest { player_sub_unit_id = subUnit.id }, response =>
    {
        // Only the first answer sets this: a total of 5000 with 1200 from training leaves 3800
        // from elsewhere. Later answers keep that value.
        otherPower ??= subUnit.character.total_battle_point - response.before_base_parameter.training_value;
        TakeStatus(response.before_base_parameter, response.max_base_parameter, response.training_seeds);
        // The dialog stays shut until the first status is in. A status asked for again during
        // recovery finds it open and only refreshes it.
        if (dialog.DialogState == DialogState.Closed && !isClosed)
            dialog.Open(new(Words("01")));
        Refresh();
    }).Holding(asking.Hold(this));

    void TakeStatus(UnitTrainingStatus current, UnitTrainingStatus max, UnitTrainingSeed[] seeds)
    {
        subUnitStatus = new(subUnit.character.UnitType, current, max);
        TakeSeeds(seeds);
    }

    void TakeSeeds(UnitTrainingSeed[] seeds)
    {
        // Each seed replaces the execution of its rank, counted steps included, so those must be
        // reported or void by now. Ranks without a seed keep theirs.
        foreach (var seed in seeds)
            trainingExecutionList[(TrainingItemRank)seed.training_id] = new(seed);
    }

    /// <summary>Ends a run with the player's word on its last step. A failure that is put back waits for the next report.</summary>
    void Submit(bool isApply)
    {
        if (State == TrainingState.Select || CurrentExecution is not { } execution)
            return;
        State = TrainingState.Select;
        if (isApply)
        {
            SeType.TrainingSave.Play();
            subUnitStatus!.OnSave();
        }
        else
            subUnitStatus!.OnRestore();

        var item = itemButtons.SelectedItem;
        // Steps are sent if the result is kept, if any succeeded, if an interim report left the
        // unit stale, or if the item allows no more. Five failures that are put back with items to
        // spare match none of these and are not sent.
        if (execution.ExecutionCount > 0 && (isApply || execution.SuccessExecutionCount > 0 || isUnitStale || item.MaxExecutableCount == 0))
        {
            var request = new UnitTrainingSubmitRequest
            {
                execution = execution.TakeExecution(isApply),
                training_seed = execution.GetUnitTrainingSeed(),
                training_type = (int)execution.LastSelectedType,
                use_item_type = (int)item.ItemType,
                use_item_id = item.Id,
            };
            Report(request, item, request.execution.Length, isSubmit: true, response =>
            {
                // Until this report leaves the queue, IsDeciding is true and no step may be drawn,
                // because these seeds replace the generators.
                TakeSeeds(response.training_seeds);
                ShowParameterBox();
            });
        }
        else
            execution.ResetExecutionCount(isAllSent: false);
        Refresh();
    }

    /// <summary>Reports the steps of the rank that was last in use; its generator goes on from where it stands.</summary>
    void Flush()
    {
        var execution = selectedItem is null ? null : trainingExecutionList.GetValueOrDefault(selectedItem.TrainingRank);
        if (execution is not { ExecutionCount: > 0, LastSelectedTrainingItem: { } item })
            return;
        // Once set it stays set through later reports without a success, until ShowParameterBox
        // has taken up the unit.
        isUnitStale |= execution.SuccessExecutionCount > 0;
        var request = new UnitTrainingPassingRequest
        {
            execution = execution.TakeExecution(),
            training_seed = execution.GetUnitTrainingSeed(),
            training_type = (int)execution.LastSelectedType,
            use_item_type = (int)item.ItemType,
            use_item_id = item.Id,
        };
        // Not a submit, so IsDeciding stays false on its account and steps can go on while the
        // answer is awaited.
        Report(request, item, request.execution.Length, isSubmit: false, onResponse: null);
    }

    void Report<TRequest, TResponse>(
        IRequest<TRequest, TResponse> request, TrainingItemModel item, int steps, bool isSubmit, Action<TResponse>? onResponse)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new()
    {
        // The sending is wrapped in a delegate, so a report can wait its turn. Its step count is
        // kept beside it for PossessionOf.
        reports.Add(new(item, steps, isSubmit, () => this.Send(request, Finish, onGivenUp: StartOver, isBlockTap: false)));
        // A single entry means that nothing was waiting. With A on its way, B and C stay in the
        // list; A's answer sends B, and B's sends C.
        if (reports is [var only])
            only.Send();

        void Finish(TResponse response)
        {
            // The answered report is the first one, as no other has been sent. It goes before
            // onResponse and Refresh, so its steps are no longer taken off the stored count.
            reports.RemoveAt(0);
            if (reports is [var next, ..])
                next.Send();
            onResponse?.Invoke(response);
            Refresh();
        }
    }

    void RequestSkip()
    {
        var item = itemButtons.SelectedItem;
        var request = new UnitTrainingSkipRequest
        {
            execution_count = autoButtons.ExecutedCount,
            player_sub_unit_id = subUnit.id,
            training_id = (int)item.TrainingRank,
            use_item_type = (int)item.ItemType,
            use_item_id = item.Id,
        };
        // Goes past the queue, but holds asking, so IsDeciding is true until the answer is in.
        this.Send(request, ShowSkipped, onGivenUp: StartOver).Holding(asking.Hold(this));
    }

    void ShowSkipped(UnitTrainingSkipResponse response)
    {
        TakeStatus(response.before_base_parameter, response.max_base_parameter, response.training_seeds);
        Refresh();
        if (response.success_count > 0)
            memberProfile.Cheer();
        // The parameter box waits for the button of this dialog, so the two are not shown on top
        // of each other.
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = Constants.SkipAutoResultDialog,
            Title = Words("35"),
            Message = response.success_count > 0 ? Words("36", response.success_count, response.executed_count) : Words("37"),
            Icon = "potion",
            BackButton = LocalizationText.Get("dialog_button_close"),
            BackButtonAction = ShowParameterBox,
        });
    }

    void ShowParameterBox()
    {
        isUnitStale = false;
        if (Properties.Unit is not { } unit)
            return;
        // Needs the old unit and the new one, so subUnit is replaced only afterwards.
        ParameterBoxHelper.ShowParameterBox(subUnit, unit);
        subUnit = unit;
    }

    /// <summary>What the server has not taken was neither paid nor gained, and all that was drawn after it is void.</summary>
    void StartOver()
    {
        (State, subUnitStatus) = (TrainingState.Select, null);
        trainingExecutionList.Clear();
        // With both lists empty PossessionOf falls back to the stored count, and Close is not left
        // waiting for reports that will never be sent.
        reports.Clear();
        ShowButtons();
        if (!recovery.IsRunning && !isClosed)
            recovery = RoutineRunner.Run(AskAgain(), this);

        IEnumerator AskAgain()
        {
            // The dialog may be closed during this wait, so isClosed is checked again before
            // asking.
            yield return this.UntilCalm();
            if (!isClosed)
                RequestStatus();
        }
    }

    /// <summary>
    /// Reports what is left, waits for the answers and only then closes the view with the training
    /// value.
    /// </summary>
    IEnumerator Close()
    {
        isClosed = true;
        // A loss that the player was not asked about is put back.
        if (State == TrainingState.Auto)
            Submit(isApply: true);
        // Catches steps that no submit has sent, such as failures that were put back.
        Flush();
        yield return Wait.While(() => reports is [_, ..] || asking.Any);
        // Interim answers do not bring the unit, so it is fetched anew, or the screen below would
        // read values from before those steps.
        if (isUnitStale)
        {
            yield return this.UntilCalm();
            yield return this.Send(new UnitListRequest()).WaitUntilOver();
        }
        // The status is null if it never arrived or StartOver has dropped it, and the value is
        // then 0.
        CloseView(new PopTownMemberTrainingDialogProperties { CurrentTrainingValue = subUnitStatus?.CurrentParameter.TrainingValue ?? 0 });
    }

    sealed record PendingReport(TrainingItemModel Item, int Steps, bool IsSubmit, Action Send);
}
