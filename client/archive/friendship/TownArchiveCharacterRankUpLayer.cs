/*
 * Plays the animation for a newly reached rank and holds the player there until it is over. The
 * texts and pictures are set at once from Properties, then Play runs as a routine: it waits for
 * the large picture, plays the timeline and finally sets CanClose. The voice starts from an event
 * inside the timeline, and the player can repeat it by button. A movie that came with the step
 * opens last.
 */
namespace Korvane.Town.Archive;

/// <summary>The show for a new rank of a Friendship. It holds the state "note" for those whose sign is a note.</summary>
public sealed class TownArchiveCharacterRankUpLayer : ViewLayer<TownArchiveCharacterRankUpProperties>
{
    /// <summary>
    /// An event in the timeline has to carry this exact text, or the voice will not start by
    /// itself.
    /// </summary>
    public const string VoiceEventId = "VoiceEventId";

    public Timeline timeline = null!;
    public AvatarLargeMask avatarLarge = null!;
    public ArchiveIcon archiveIcon = null!;
    public Text characterNameText = null!;
    public Text beforeTitleText = null!;
    public Text afterTitleText = null!;
    public Text rewardContentText = null!;
    public Node goStill = null!;
    public UITextureLoader stillImage = null!;
    public CommonPushButton voiceButton = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>
    /// False until the timeline has run to its end; until then the close button does nothing.
    /// </summary>
    public bool CanClose { get; private set; }

    protected override void OnLayerAppearOnce()
    {
        (characterNameText.Value, rewardContentText.Value) = (Properties.CharacterName, Properties.Content);
        (beforeTitleText.Value, afterTitleText.Value) = (Properties.BeforeTitle, Properties.AfterTitle);
        archiveIcon.Setup(Properties.CharacterId);
        goStill.SetActive(Properties.Still is not null);
        if (Properties.Still is { } still)
            stillImage.Show(PathType.StillThumbnail, still.ResourceId);
        Node.SetState("note", MasterDataManager.Current.Character.FirstOrDefault(Properties.CharacterId) is { IsArchiveNote: true });
        // The broker is shared, so the owner is compared too; events from another timeline are
        // ignored.
        Broker.Default.Receive<UITimelineMessage>()
            .Where(message => message.IsMatchUIEvent(VoiceEventId) && message.OwnerObject == timeline.Node)
            .Subscribe(_ => PlayVoice()).AddTo(this);
        voiceButton.OnClickUp.AddListener(PlayVoice);
        closeButton.OnClickUp.AddListener(() =>
        {
            if (CanClose)
                CloseView();
        });
        RoutineRunner.Run(Play(), this);
    }

    protected override void OnLayerExit() => VoiceExtensions.Stop(-1);

    IEnumerator Play()
    {
        timeline.Evaluate();
        avatarLarge.Setup(Properties.SubUnitId, faceType: AvatarLargeMask.FaceType.Happy);
        // Holds back sound and animation until the picture is there, so they do not start over an
        // empty frame.
        yield return Wait.While(() => avatarLarge.IsLoadingAvatarImage);
        SeType.ArchiveTrustUp.Play();
        timeline.Play();
        yield return Wait.Until(() => timeline.Time >= timeline.Duration);
        CanClose = true;
        if (Properties.MovieId != 0)
            ViewDirector.Push("CommonGetMovie", new GetMovieProperties { MovieId = Properties.MovieId });
    }

    /// <summary>
    /// Stops what is playing first, so that repeated presses do not lay one voice over another.
    /// </summary>
    void PlayVoice()
    {
        VoiceExtensions.Stop(-1);
        VoicePlayType.CharacterRankup.Play(Properties.SubUnitId);
    }
}
