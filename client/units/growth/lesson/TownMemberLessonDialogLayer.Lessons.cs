/*
 * Runs lessons locally from the server's seeds and reports them afterwards. UseItem draws one
 * lesson, lowers the shown count and adds the points to lessonUnit; LessonBatch does the like for
 * many at once. A report is due when the simulated star level passes the one on the held unit,
 * after a batch, or when a seed is useless. Report then sends the counts, stores the unit and
 * calls Setup, which replaces the models. While requesting is held, no further lesson is drawn.
 */
using Korvane.Common;

namespace Korvane.Town.Member.Lesson;

// Lessons one by one and in a batch, and their report.
public sealed partial class TownMemberLessonDialogLayer
{
    bool HasAnyItem => items.Exists(item => !item.IsEmpty);

    void OnClicked(LessonItem item)
    {
        // Points that make no new level stay unreported in the models, to go out with a later
        // report or on closing.
        if (item.IsEmpty)
            this.ShowLocalizedToast(insufficientLocalization);
        else if (UseItem(item) && IsStarLevelUp)
            RequestExecution(batchResult: null);
    }

    // A hold runs on through the levels, and is reported when it cannot go on or is let go.
    void OnHold(LessonItem item)
    {
        // A level gained mid-hold is not reported while the hold can go on. With 10 items held and
        // a level gained at the fourth, nothing is sent until release, the last item or the
        // highest level.
        if (UseItem(item) && IsStarLevelUp && (item.IsEmpty || lessonUnit.IsMaxStarLevel))
            RequestExecution(batchResult: null);
    }

    void OnReleased()
    {
        // The check on requesting keeps the release from sending again what OnHold has just
        // reported.
        if (!requesting.Any && !isClosed && IsStarLevelUp)
            RequestExecution(batchResult: null);
    }

    /// <summary>
    /// True only if a lesson was drawn and shown. A refusal leaves the count and the points as they
    /// were.
    /// </summary>
    bool UseItem(LessonItem item)
    {
        if (requesting.Any || isClosed || lessonUnit.IsMaxStarLevel || item.IsEmpty)
            return false;
        if (!executionModels.TryGetValue(item.ConsumableItemId, out var model))
            Log.ErrorOnce($"存在しないアイテムId({item.ConsumableItemId})");
        // The report also brings new seeds. Lesson below returns null for this model, so the press
        // that found the useless seed costs no item.
        if (model is { IsSeeded: false })
            RequestExecution(batchResult: null);
        if (model?.Lesson() is not { } result)
            return false;
        item.SetupPossession(item.PossessionCount - 1);
        ladder.ShowResult(result);
        // AddLessonPoint changes lessonUnit first and then tells whether the level rose, so the
        // ladder is drawn with the new points.
        ShowGrowth(isLevelUp: lessonUnit.AddLessonPoint(result.AddLessonPoint));
        return true;
    }

    void ShowGrowth(bool isLevelUp)
    {
        exitProperties.IsUpdated = true;
        ladder.Setup(lessonUnit);
        (isLevelUp ? SeType.LvUpLesson : SeType.UseLessonStone).Play();
        if (!isLevelUp)
            return;
        memberProfile.Cheer();
        memberProfile.level.Set(lessonUnit.StarLevel);
        // Drops a voice still waiting, so levels gained within the delay of each other end in one
        // voice after the last.
        levelUpVoice?.Dispose();
        levelUpVoice = Timers.After(voiceDelayDuration, () => VoicePlayType.MemberTopLessonStarLevelUp.Play(unit.character.unit_id))
            .AddTo(this);
    }

    void OnClickBatch(bool isOneLevelUp)
    {
        if (!HasAnyItem)
            this.ShowLocalizedToast(insufficientLocalization);
        else if (TownMemberLessonBatchConfirmDialogLayer.IsSkippedToday)
            LessonBatch(isOneLevelUp);
        else
            ViewDirector.Push("TownMemberLessonBatchConfirmDialog", new LessonBatchConfirmProperties { IsOneLevelUp = isOneLevelUp });
    }

    void LessonBatch(bool isOneLevelUp)
    {
        // Checked here as well as on the click, since the question may have stood open in between.
        if (requesting.Any || lessonUnit.IsMaxStarLevel)
            return;
        // The target is the next star level, or the highest one within the present breakthrough
        // count.
        if ((isOneLevelUp ? lessonUnit.GetNextLessonData() : lessonUnit.GetMaxStarLevelLessonData()) is not { } target)
        {
            Log.Error("一括レッスンを実行できる状態ではありません!!");
            return;
        }
        LessonItem? CellOf(int itemId) => items.Find(item => item.ConsumableItemId == itemId);
        var result = LessonBatchResultModel.Run(lessonUnit, target, executionModels.Values, id => CellOf(id)?.PossessionCount ?? 0);
        // Nothing was used, so there is nothing to show or to report.
        if (result.ResultItems is [])
            return;
        foreach (var line in result.ResultItems)
            CellOf(line.ItemId)!.SetupPossession(CellOf(line.ItemId)!.PossessionCount - line.ExecutionCount);
        // Judged against the level on the held unit, as there is no single AddLessonPoint result
        // to go by.
        ShowGrowth(IsStarLevelUp);
        RequestExecution(result);
    }

    void RequestExecution(LessonBatchResultModel? batchResult)
    {
        this.BlockTapsFor(requestCoolDownSeconds);
        // The hold is taken while the arguments are evaluated, before the routine runs, so a
        // caller can rely on requesting.Any at once.
        RoutineRunner.Run(Report(requesting.Hold(this), batchResult), this);
    }

    IEnumerator Report(Hold hold, LessonBatchResultModel? batchResult)
    {
        // Releases the hold however the routine ends, the early exit included. Close waits for
        // this.
        using var _ = hold;
        var infos = executionModels.Values.Where(model => model.ExecutionCount > 0).Select(model => model.GetLessonInfo()).ToArray();
        // With nothing to report, it is only a useless seed that has to be replaced.
        var report = infos is []
            ? null
            : this.Send(new UnitLessonExecutionRequest { player_sub_unit_id = unit.id, lesson_execution_infos = infos });
        yield return report?.WaitUntilOver();
        // Null both when nothing was sent and when no answer came; either way new seeds are
        // needed.
        if (report?.Response is not { } response)
        {
            yield return StartOver();
            yield break;
        }

        // Stored at once: the screen may be gone before the batch's result has been read.
        var difference = Store(response.updated_unit);
        // Shown before Setup, and with the hold still taken, so no lesson starts while the result
        // is being read.
        if (batchResult is not null)
            yield return RunBatchResult(batchResult, response);
        if (difference is not null)
        {
            difference.ShowParameterBox();
            Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        }
        // Comes after Store, since it rebuilds lessonUnit from the record and would otherwise fall
        // back to the points from before the report.
        Setup(response.lesson_seeds);
    }

    /// <summary>Without a new level the server sends no unit, and the points are written into the one that is held.</summary>
    UnitUpdateDifference? Store(UnitPlayerSubUnit updated)
    {
        if (updated.character.unit_id != UnitConstants.EmptyUnitId)
            return updated.ToUpdateEntity();
        if (Properties.Unit?.character is { } held)
            (held.lesson_point, held.total_lesson_point) = (lessonUnit.LessonPoint, lessonUnit.TotalLessonPoint);
        return null;
    }

    IEnumerator RunBatchResult(LessonBatchResultModel result, UnitLessonExecutionResponse response)
    {
        // A special offer goes first. The one empty yield lets the message take effect before the
        // wait looks at the component; if none is found, the wait ends at once.
        if (response.hotdeals is [_, ..])
        {
            Broker.Default.Publish(new ForceAwakenHotdealMessage());
            yield return null;
            yield return Wait.While(() => ComponentLocator.GetOrNull<Hotdeal>() is { IsStandby: true } or { IsShowing: true });
        }
        batchResultToast.RequestDisplay(result);
        // Closing also ends the wait, as Close itself waits for the hold that this routine keeps.
        yield return Wait.Until(() => batchResultToast.IsStandby || isClosed);
    }

    /// <summary>What the server has not taken was neither paid nor gained, and its seeds may have moved on.</summary>
    IEnumerator StartOver()
    {
        // Setup does nothing once the dialog is closed, so new seeds would be of no use.
        if (isClosed)
            yield break;
        yield return this.UntilCalm();
        yield return this.Send(new UnitLessonTopRequest(), response => Setup(response.lesson_seeds), onGivenUp: () =>
        {
            // Emptied before closing, so that Close finds no counted lessons and does not report
            // them again.
            executionModels.Clear();
            dialog.Close();
        }).WaitUntilOver();
    }
}
