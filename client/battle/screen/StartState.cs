/*
 * Prepares the boards, loads the figures, then starts the opening and the battle clock, and sends
 * Action once the clock has passed the opening.
 */
namespace Korvane.Town.Battle;

/// <summary>Fetches the figures behind the curtain, raises it, and waits out the opening.</summary>
public sealed class StartState : BattleStateBase
{
    /// <summary>
    /// Keeps a routine that begins anew after the screen was covered from repeating the opening; it
    /// then only waits for the clock.
    /// </summary>
    bool isStartedEffect;

    // The guild war has a voice for everybody on the square, by character.
    int[] Speakers => Context.BattleResult.GameMode == GameMode.gvg
        ? [.. Context.Avatars.Select(avatar => UnitAvatar.SubUnitIdToCharacterIdOrDefault(avatar.SubUnitId))]
        : Context.UseCharacterIds;

    protected override void Enter()
    {
        (Context.CurrentTurnNumber, isStartedEffect) = (0, false);
        SetAvatarUI();
        SetAppealGaugeUI(isPercentageOnly: false);
        Layer.SetAvatarInteractable(isInteractable: false, isIgnoreButton: false);
        Layer.SetCountDown(0, isAnimation: false);
        SoundManager.Current.StopBGM(time: BgmFadeSeconds);
        // Last, because it starts the routine, which counts on the boards and the flag being set.
        base.Enter();
    }

    protected override IEnumerator MainRoutine()
    {
        var opening = Context.BattleResult.BattleResource.BattleStartMilliseconds;
        if (!isStartedEffect)
        {
            LoadSkeleton();
            yield return WaitLoadSkeleton();
            yield return null;
            Layer.SetFilter(false);
            Layer.SetStart(Speakers);
            // The clock is in milliseconds: an opening of 3000 at a Time.Scale of 2 counts down
            // from 1.5.
            Layer.SetCountDown(opening / 1000f / Time.Scale, isAnimation: false);
            StartBattleTimeCalculation(0);
            SetStartLog();
            SetMessageLogsFromStock();
            isStartedEffect = true;
        }
        yield return WaitForClock(opening);
        Send(Constants.StateEventId.Action);
    }
}
