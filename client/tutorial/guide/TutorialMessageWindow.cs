namespace Korvane.Tutorial;

/// <summary>
/// Somebody says a few lines over the screen. A click writes out the line, and the next one turns it. The words stand low and the
/// speaker at the left, except in the states "top", "center", "pictureCenter" and "pictureRight".
/// </summary>
public sealed class TutorialMessageWindow : Component
{
    public TutorialGuideCover cover = null!;
    public CommonPushButton button = null!;
    public Node shade = null!;
    public Text messageText = null!;
    public Node goNextArrow = null!;
    public UITextureLoader characterImage = null!;

    /// <summary>Seconds a letter.</summary>
    public float messageSpeed = 0.02f;

    readonly Queue<int> messageIds = [];
    Action? onNext;
    IView? view;
    Tweener? writing;

    public bool IsOpen => view is not null;

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(OnTap);
        Broker.Default.Subscribe<ShowTutorialMessageWindowMessage>(Show).AddTo(this);
        Broker.Default.Subscribe<TutorialSequenceCancelMessage>(_ => (view, onNext) = (null, null)).AddTo(this);
    }

    protected override void OnLateUpdate()
    {
        button.Node.SetActive(cover.Covers(view));

        // The cover dims the screen already, and a control that is pointed at meanwhile must stay bright.
        shade.SetActive(!cover.IsShow);
    }

    void Show(ShowTutorialMessageWindowMessage message)
    {
        if (message.MessageIds is not [_, ..])
        {
            Log.Error("ShowTutorialMessageWindowMessageのMessageIdsは1つ以上設定してください");
            return;
        }

        messageIds.Clear();
        Array.ForEach(message.MessageIds, messageIds.Enqueue);
        (view, onNext) = (ViewDirector.Current.TopView, message.OnNext);
        button.Node.SetActive(true);
        Turn();
    }

    void OnTap()
    {
        if (goNextArrow.ActiveSelf)
            Turn();
        else
            FinishWriting();
    }

    void Turn()
    {
        while (messageIds.TryDequeue(out var id))
        {
            if (MasterDataManager.Current.TutorialMessage.FirstOrDefaultWithErrorLog(id) is { } row)
            {
                Setup(row);
                return;
            }
        }

        (var callback, onNext, view) = (onNext, null, null);
        callback?.Invoke();
    }

    void Setup(TutorialMessageData row)
    {
        var letters = row.Message.Length;
        writing?.Kill();
        goNextArrow.SetActive(false);
        (messageText.Value, messageText.VisibleCharacters) = (row.Message, 0);
        writing = Tweens.FromTo(this, 0, letters, letters * messageSpeed, count => messageText.VisibleCharacters = (int)count)
            .SetEase(Ease.Linear).OnComplete(FinishWriting);

        Node.SetState("top", row.Position == TutorialMessagePositionType.Top);
        Node.SetState("center", row.Position == TutorialMessagePositionType.Center);
        characterImage.Node.SetActive(false);
        if (row.Picture is not { } picture || IsOnTheQuay(picture))
            return;

        characterImage.Node.SetActive(true);

        Node.SetState("pictureCenter", picture.Position == TutorialMessagePicturePositionType.Center);
        Node.SetState("pictureRight", picture.Position == TutorialMessagePicturePositionType.Right);
        characterImage.Show(picture.Path, isFadeAnimation: false);
    }

    // Whoever greets the player at home need not come in once more.
    static bool IsOnTheQuay(TutorialMessagePictureData picture) => ViewDirector.Current.IsCurrentHome
        && EntityRepository.GetOrNull<PlayerEntity>()?.FavoriteSubUnitId is { } favourite
        && picture.Path == ResourcePaths.Format(PathType.AvatarLarge, favourite);

    void FinishWriting()
    {
        writing?.Kill();
        messageText.VisibleCharacters = int.MaxValue;
        goNextArrow.SetActive(true);
    }
}
