/*
 * Brings in the given units one after another. For each, MainRoutine has OpenUnit send the
 * request, play the animation, wait for a click and show what was received, and then moves the
 * step on. After the last one it shows the tips and closes the view. OnClickNext ends the wait
 * through isWaiting.
 */
using Korvane.Common;
using static MasterData.TutorialStepType;

namespace Korvane.Tutorial;

public sealed class TutorialOpenUnitAvatarProperties : Properties
{
    public int[] SubUnitIds { get => Get<int[]>("SubUnitIdsKey", []); set => Set("SubUnitIdsKey", value); }
}

/// <summary>The first two performers come in by the stage door. It holds the state "prompting" while it waits for a click.</summary>
public sealed class TutorialOpenUnitAvatarViewLayer : ViewLayer<TutorialOpenUnitAvatarProperties>
{
    public OpenUnitAvatarAnimation avatarAnimation = null!;
    public CommonPushButton nextButton = null!;

    bool isWaiting;

    static TutorialManager Tutorial => TutorialManager.Current;

    protected override void InitializeOnce()
    {
        Broker.Default.Subscribe<OpenUnitAvatarAnimationPauseMessage>(_ => Node.SetState("prompting", true)).AddTo(this);
        nextButton.OnClickUp.AddListener(OnClickNext);
    }

    // Not on this object, which is switched off under the sheets that the routine opens.
    protected override void OnLayerAppearOnce() => RoutineRunner.Run(MainRoutine(), this);

    IEnumerator MainRoutine()
    {
        foreach (var unit in Properties.SubUnitIds.Select(MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog))
        {
            if (unit is not null)
                yield return OpenUnit(unit);
            // With two ids the first takes MemberOpen1 to MemberOpen2, and the second goes on to
            // AvatarFragmentTips, which home expects. A unit that is not found still moves the
            // step, so the order holds.
            Tutorial.SetStep(Tutorial.CurrentStep == MemberOpen1 ? MemberOpen2 : AvatarFragmentTips);
        }

        yield return TutorialViews.Show(TutorialTipsType.AvatarFragment);
        CloseView();
    }

    IEnumerator OpenUnit(SubUnitData unit)
    {
        UnitOpenUnitResponse? response = null;
        // Queued, not awaited: the callback stores the answer, and the animation starts only when
        // it is there. The task is labelled with the current step, which is why the step moves
        // only after the unit is done.
        new UnitOpenUnitRequest { unit_id = unit.Id }.ToTutorialTask($"{Tutorial.CurrentStep}").OnResponse(answer => response = answer)
            .AddToTaskQueue();
        yield return Wait.Until(() => response is not null);
        yield return avatarAnimation.Play(unit.FirstAvatar!, isUnitOnly: false);

        isWaiting = true;
        Node.SetState("prompting", true);
        yield return Wait.While(() => isWaiting);
        VoiceExtensions.Stop(-1);
        if (response!.UpdatedItems.HasReceivedItem())
            yield return TutorialViews.Visit(() =>
                ViewDirector.Push(ItemDialogUtility.CreateReceivedView(response.UpdatedItems, "received.title", "joined.brought")));
    }

    /// <summary>
    /// One button does two things. While the animation is unfinished, also when it has paused to
    /// prompt, a click skips ahead; once it is completed, a click lets OpenUnit go on.
    /// </summary>
    void OnClickNext()
    {
        Node.SetState("prompting", false);
        if (avatarAnimation.IsCompleted)
            isWaiting = false;
        else
            avatarAnimation.Skip();
    }
}
