/*
 * Shows one icon per distinct resource id among the valid states. Setup rebuilds the ids but draws
 * only while the component is active; otherwise OnEnabled draws them later. If the ids outnumber
 * the thumbnails, a looping fade turns the pages.
 */
namespace Korvane.Town.Battle;

/// <summary>The icons of a unit's states. If there are more than it has room for, it turns pages.</summary>
public sealed class AvatarStatusThumbnailList : Component
{
    [Below] public List<UITextureLoader> thumbnails = [];
    public float changeDuration = 2;
    public float fadeInRatio = .2f;
    public float fadeWaitRatio = .7f;
    public float fadeOutRatio = .1f;

    readonly List<int> ids = [];
    int currentIndex;

    /// <summary>
    /// With the default ratios, a 2 second page fades in for 0.4, stays for 1.4 and fades out for
    /// 0.2.
    /// </summary>
    Tweener Paging => field ??= new Sequence(this)
        .Append(Tweens.Progress(this, changeDuration * fadeInRatio, share => Node.Alpha = share).SetEase(Ease.Linear))
        .AppendInterval(changeDuration * fadeWaitRatio)
        .Append(Tweens.Progress(this, changeDuration * fadeOutRatio, share => Node.Alpha = 1 - share).SetEase(Ease.Linear))
        .SetLoops(Tweener.Endless).OnStep(TurnPage).Keep().Pause();

    public void Setup(IReadOnlyList<AvatarStatus> statusList)
    {
        ids.Clear();
        for (var i = 0; i < statusList.Count; i++)
        {
            if (statusList[i] is { IsValid: true, UnitState.ResourceId: var id } && !ids.Contains(id))
                ids.Add(id);
        }
        if (IsActiveAndEnabled)
            Show();
    }

    public void Stop()
    {
        Paging.Pause();
        // Pausing can catch the fade halfway, so full opacity is restored.
        Node.Alpha = 1;
    }

    protected override void OnEnabled() => Show();

    protected override void OnDisabled() => Stop();

    void Show()
    {
        var fits = ids.Count <= thumbnails.Count;
        // Paging that already runs is not restarted, so an update keeps the current fade and page.
        if (fits)
            Stop();
        else if (!Paging.IsPlaying)
            Paging.Restart();
        Fill(fits ? 0 : currentIndex);
    }

    void TurnPage() => Fill(currentIndex + thumbnails.Count);

    void Fill(int first)
    {
        // Past the end it wraps to the first page: 5 ids on 2 thumbnails start at 0, 2, 4, then 6
        // becomes 0. This also covers a list that has shrunk.
        currentIndex = first < ids.Count ? first : 0;
        for (var slot = 0; slot < thumbnails.Count; slot++)
        {
            thumbnails[slot].Node.SetActive(currentIndex + slot < ids.Count);
            if (currentIndex + slot < ids.Count)
                thumbnails[slot].Show(PathType.StatusEffectThumbnail, ids[currentIndex + slot], isResumeReload: false);
        }
    }
}
