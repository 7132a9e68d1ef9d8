/*
 * Runs the one-time parts of the map: queued announcement screens first, then the effect for the
 * start or end of the conquer phase. BeginInitializeSteps fills the queue, OnUpdate pushes one
 * view at a time, and FinishInitializeStep opens the way for PlayWhatIsDue. Until then
 * Properties.IsFinishInitializeStep holds the effects back, and later status changes and returns
 * to the map call PlayWhatIsDue directly.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

// What is shown once: the announcements of a season and a week, and the beginning and the end of an evening's shows.
public sealed partial class TownGvgMapLayer
{
    public Timeline conquerStartEffect = null!;
    public Timeline conquerEndEffect = null!;

    /// <summary>
    /// Null means that no round is under way; an empty queue means that the round is ready to
    /// finish.
    /// </summary>
    Queue<string>? announcements;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        conquerStartEffect.Node.SetActive(false);
        conquerEndEffect.Node.SetActive(false);
    }

    protected override void OnUpdate()
    {
        // Waits until the map's picture has loaded and this view is on top of an idle director. A
        // pushed announcement therefore holds back the next one until it is closed.
        if (announcements is null || mapTexture.HasLoading || ViewDirector.TopView != View || !ViewDirector.IsIdle)
            return;
        if (announcements.TryDequeue(out var viewName))
            ViewDirector.Push(viewName);
        else
            FinishInitializeStep();
    }

    /// <summary>
    /// On another group's map the queue is empty, so the next free update finishes the round at
    /// once.
    /// </summary>
    void BeginInitializeSteps() =>
        (announcements, Properties.IsFinishInitializeStep) = (new(War.IsOwnTour ? GvgFirstLooks.Due() : []), false);

    void FinishInitializeStep()
    {
        (announcements, Properties.IsFinishInitializeStep) = (null, true);
        TownBroker.Current.Publish(new FinishGvgMapInitializeStepMessage());
        PlayWhatIsDue();
    }

    void PlayWhatIsDue()
    {
        // Music is started even for a kept result, but the effects are not.
        if (!Properties.IsFinishInitializeStep || !Node.ActiveInHierarchy)
            return;
        PlayBgm();
        if (War.TourStatusType == GvgTourStatusType.keep_result)
            return;
        if (War.InternalStatus == GvgServerInternalStatus.conquer)
            PlayOnce(conquerStartEffect, PlayerPrefsKeys.GvgLastPlayConquerStartEffectDate, SeType.GvGStart, VoicePlayType.GvGStart);
        else if (War.InternalStatus == GvgServerInternalStatus.post_conquer)
            PlayOnce(conquerEndEffect, PlayerPrefsKeys.GvgLastPlayConquerEndEffectDate, SeType.GvGEnd, VoicePlayType.GvGEnd);
    }

    static void PlayOnce(Timeline effect, string dateKey, SeType sound, VoicePlayType voice)
    {
        // Quick days may follow each other on one date.
        var evening = War.Schedule.ConquerStartAt.ToISOString();
        if (Settings.GetString(dateKey) == evening)
            return;
        // Start and end have separate keys, so one evening can play both, each once. The value is
        // stored before playing, so a later call for the same evening returns early.
        Settings.SetString(dateKey, evening);
        effect.Node.SetActive(true);
        effect.Play();
        sound.Play();
        voice.Play(GetVoiceAllCharacterIds());
    }
}
