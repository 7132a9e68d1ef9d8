/*
 * Plays a timeline with sound and voice for the performer named in the properties.
 * OnLayerAppearOnce looks the performer up, lets the derived class fill in its part through Show,
 * and only then starts the sound and the timeline. If the performer is not found, the view closes
 * without any of this.
 */
namespace Korvane.Town.Member;

/// <summary>A short show about one performer. The first click takes it to its end, and a click after that closes it.</summary>
public abstract class MilestoneLayer<T> : ViewLayer<T> where T : GrowthProperties, new()
{
    public const string VoiceEventId = "VoiceEventId";

    public Timeline timeline = null!;
    public CommonPushButton closeButton = null!;
    public AvatarLargeMask avatarLarge = null!;
    public SeType sound;
    public VoicePlayType voice = VoicePlayType.MemberAwakened;

    protected override void OnLayerAppearOnce()
    {
        if (EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(Properties.PlayerSubUnitId) is not { } unit)
        {
            CloseViewWhenOnTop();
            return;
        }
        closeButton.OnClickUp.AddListener(OnClick);
        // Subscribed before the timeline plays, so that an early event is not missed. The owner
        // test keeps out events of other timelines.
        Broker.Default.Receive<UITimelineMessage>()
            .Where(message => message.IsMatchUIEvent(VoiceEventId) && message.OwnerObject == timeline.Node)
            .Subscribe(_ => voice.Play(unit.character.unit_id)).AddTo(this);
        avatarLarge.Setup(unit.character.unit_id, faceType: AvatarLargeMask.FaceType.Happy);
        Show(unit);
        sound.Play();
        timeline.Play();
    }

    protected override void OnLayerExit() => VoiceExtensions.Stop(-1);

    protected abstract void Show(UnitPlayerSubUnit unit);

    void OnClick()
    {
        // A jump to the end makes the first test fail, so the next click closes. A timeline that
        // has stopped early counts as finished too.
        if (timeline.Time < timeline.Duration && timeline.IsPlaying)
            timeline.Time = timeline.Duration;
        else
            CloseView();
    }
}
