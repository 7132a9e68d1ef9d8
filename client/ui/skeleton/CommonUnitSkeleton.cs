/*
 * Loads a unit's figure, keeps it looping its wait animation and plays an appeal on a click or a
 * timer. Setup clears the old figure and starts a load, and Show puts the arrived figure in place.
 * StartAppeal plays once, goes back to waiting, restarts the timer and publishes a message. Clear
 * raises latestLoad, by which a load still under way finds out that it is stale.
 */
using Korvane.UI;

namespace Pellox.Common;

/// <summary>
/// Published when an appeal has completed and the wait animation runs again; it carries the
/// component so that a listener can tell which figure it was.
/// </summary>
public readonly record struct UnitSkeletonCompleteAppealMessage(CommonUnitSkeleton UnitSkeleton);

/// <summary>A unit's moving figure. It waits, and strikes a pose with a line when clicked or, if asked to, every few seconds.</summary>
public sealed class CommonUnitSkeleton : Component
{
    /// <summary>
    /// Two tracks let ChangeFace play a face without replacing the body's animation.
    /// </summary>
    const int BodyTrack = 0, FaceTrack = 1;

    public Node skeletonRoot = null!;
    public CommonPushButton? button;
    public float autoAppealWaitSeconds = 4;

    SkeletonAnimationController? skeletonController;
    SubUnitData? currentSubUnit;
    IDisposable? appealEnd;
    IDisposable? nextAppeal;
    bool isAutoAppeal;
    IDisposable? loading;
    /// <summary>
    /// Number of the current load. A load begun at 3 is dropped if Clear has made this 4 by the
    /// time its template arrives, and its done callback is then not called.
    /// </summary>
    int latestLoad;

    public string? CurrentSkeletonId => currentSubUnit?.SkeletonId;

    /// <summary>Its figure has arrived.</summary>
    public bool IsLoaded => skeletonController is not null;

    public void Setup(int subUnitId, Action? done = null, bool isAutoAppeal = false)
    {
        if (MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(subUnitId) is { } subUnit)
            Setup(subUnit, done, isAutoAppeal);
    }

    /// <param name="done">Called when the load has ended, well or not; never for the unit that is shown already.</param>
    public void Setup(SubUnitData subUnit, Action? done = null, bool isAutoAppeal = false)
    {
        this.isAutoAppeal = isAutoAppeal;
        if (subUnit.Id != currentSubUnit?.Id)
        {
            Clear();
            currentSubUnit = subUnit;
            Load(subUnit, done);
        }
        // For a unit that is already shown this applies the new isAutoAppeal and restarts the
        // wait. During a load it sets no timer, and Show calls it again.
        AwaitNextAppeal();
    }

    public void StartAppeal(bool isPlayVoice)
    {
        // Cancels the timer, so that it cannot start a second appeal in the middle of one begun by
        // a click.
        nextAppeal?.Dispose();
        if (skeletonController is not { } controller)
            return;
        controller.Play(SkeletonConstants.AppealAnimationName, isLoop: false, BodyTrack);
        // A click during an appeal starts it over; without this the older subscription would also
        // answer the completion and publish twice.
        appealEnd?.Dispose();
        appealEnd = controller.OnCompleteEvent.Take(1).Subscribe(_ =>
        {
            controller.Play(SkeletonConstants.WaitAnimationName, isLoop: true, BodyTrack);
            AwaitNextAppeal();
            Broker.Default.Publish(new UnitSkeletonCompleteAppealMessage(this));
        });
        // A controller exists only together with its unit, since Clear drops both, so
        // currentSubUnit is not null here.
        if (isPlayVoice)
            VoicePlayType.ProduceSkill.Play(currentSubUnit!.Id);
    }

    public void ChangeFace(string animationName)
    {
        // With no figure the comparison is null == false, which is not true, so control goes to
        // the else branch and nothing happens. The warning is only for a figure that lacks the
        // animation.
        if (skeletonController?.ContainsAnimation(animationName) == false)
            Log.Warning($"skeletonController:{Node.Name} not contains animationName:{animationName}. ignored ChangeFace");
        else
            skeletonController?.Play(animationName, isLoop: false, FaceTrack);
    }

    public void Initialize() => Clear();

    /// <summary>Also drops a figure that is still on its way.</summary>
    public void Clear()
    {
        // Makes a pending load stale before anything is torn down.
        latestLoad++;
        EndLoading();
        nextAppeal?.Dispose();
        appealEnd?.Dispose();
        skeletonController?.Node.Destroy();
        (skeletonController, currentSubUnit) = (null, null);
        button?.Node.SetActive(false);
    }

    /// <summary>Hides the figure until the next one has arrived.</summary>
    public void HideRenderImageRoot() => skeletonRoot.SetActive(false);

    protected override void OnCreated() => button?.OnClickUp.Subscribe(_ => StartAppeal(isPlayVoice: true)).AddTo(this);

    protected override void OnEnabled()
    {
        // OnDisabled took the loading sign away while the load itself went on, so the sign is put
        // back if the figure has not arrived.
        if (currentSubUnit is { HasSkeleton: true } && !IsLoaded)
            BeginLoading();
        AwaitNextAppeal();
    }

    // Another screen has no use for a sign that this one waits.
    protected override void OnDisabled()
    {
        EndLoading();
        nextAppeal?.Dispose();
    }

    protected override void OnDestroyed() => appealEnd?.Dispose();

    void Load(SubUnitData subUnit, Action? done)
    {
        // A unit without a figure is done at once, inside the caller's Setup; it stays the current
        // unit with IsLoaded false.
        if (!subUnit.HasSkeleton)
        {
            done?.Invoke();
            return;
        }
        var load = latestLoad;
        BeginLoading();
        AssetBundleSpawner.LoadAsync<Template>(ResourcePaths.Format(PathType.IdleSkeletonUnit, subUnit.SkeletonId), template =>
        {
            if (load != latestLoad || IsDestroyed)
                return;
            EndLoading();
            // A failed load forgets the unit, so that the next Setup with the same id loads again
            // instead of taking it as already shown.
            if (template is null)
                currentSubUnit = null;
            else
                Show(template);
            done?.Invoke();
        });
    }

    void Show(Template template)
    {
        // Undoes HideRenderImageRoot, which may have been called while the figure was on its way.
        skeletonRoot.SetActive(true);
        skeletonController = template.Instantiate<SkeletonAnimationController>(skeletonRoot);
        skeletonController.LoadMemberTopParameter();
        skeletonController.Play(SkeletonConstants.WaitAnimationName, isLoop: true, BodyTrack);
        button?.Node.SetActive(true);
        AwaitNextAppeal();
    }

    void BeginLoading()
    {
        // Ends a former sign first, so that only one is held and EndLoading can release it.
        EndLoading();
        loading = this.AwaitContent();
    }

    void EndLoading()
    {
        loading?.Dispose();
        loading = null;
    }

    void AwaitNextAppeal()
    {
        nextAppeal?.Dispose();
        // Needs a loaded figure and an enabled component; OnEnabled and Show call again once
        // either comes true. With the default of 4, an automatic appeal starts four seconds after
        // the last one ended.
        if (isAutoAppeal && IsActiveAndEnabled && skeletonController is not null)
            nextAppeal = Timers.After(autoAppealWaitSeconds, () => StartAppeal(isPlayVoice: true));
    }
}
