/*
 * Plays one notice at a time: Play loads the picture and waits, Enter shows it, and after its stay
 * the leave tween hides it again. Both waits share one timer, since the second begins only when
 * the first has ended.
 */
namespace Pellox.Common;

/// <summary>One still on its way in and out.</summary>
public sealed class StillNoticeElement : Component
{
    public UITextureLoader still = null!;
    public Text nameText = null!;
    public Tween enter = null!;
    public Tween leave = null!;
    public float staySeconds = 3;

    IDisposable? timer;

    public bool IsPlaying { get; private set; }

    public void Play(int stillId, float delay)
    {
        if (MasterDataManager.Current.Photo.FirstOrDefaultWithErrorLog(stillId) is not { } photo)
            return;
        // Set before the load, so that StillNoticeHandler gives this element no second still while
        // it is loading or waiting. An unknown id returns above and leaves it free.
        IsPlaying = true;
        nameText.Value = photo.Name;
        if (ResourcePaths.Format(PathType.StillThumbnail, photo.ResourceId) is { Length: > 0 } path)
            still.LoadAssetBundle(path, isResumeReload: false, isFadeAnimation: false, _ => After(delay, Enter));
        else
            After(delay, Enter);
    }

    protected override void OnCreated()
    {
        Node.IsConcealed = true;
        leave.Done.AddListener(() => (IsPlaying, Node.IsConcealed) = (false, true));
    }

    protected override void OnDestroyed() => timer?.Dispose();

    void Enter()
    {
        Node.IsConcealed = false;
        enter.PlayAnimation();
        After(staySeconds, leave.PlayAnimation);
    }

    void After(float seconds, Action step)
    {
        timer?.Dispose();
        timer = Timers.After(seconds, step, Clock.Unscaled);
    }
}
