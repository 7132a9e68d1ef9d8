using Korvane.Tutorial;

namespace Pellox.Town.Home;

/// <summary>Writes out what a performer says, as it is said, and goes after a while.</summary>
public sealed class SpeechBubble : Component
{
    public Text voiceName = null!;
    public Text voiceText = null!;

    /// <summary>Brings the bubble on, and takes it off at its end.</summary>
    public Timeline timeline = null!;

    public float writingSeconds = .8f;

    Tweener? giveWay;

    public void Show(CharacterData speaker, string cueName)
    {
        giveWay?.Kill();
        Node.Alpha = 1;
        voiceName.Value = speaker.Name;
        voiceText.Value = LocalizationText.Get(VoiceExtensions.WordsKey(speaker.Id, cueName));
        voiceText.VisibleCharacters = 0;
        timeline.Time = 0;
        timeline.Play();
    }

    // The guide stands and speaks where the bubble does.
    protected override void OnCreated()
    {
        Broker.Default.Subscribe<FocusTutorialGuideMessage>(_ => GiveWay()).AddTo(this);
        Broker.Default.Subscribe<ShowTutorialMessageWindowMessage>(_ => GiveWay()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (timeline.IsPlaying && voiceText.VisibleCharacters != int.MaxValue)
        {
            var share = timeline.Time / writingSeconds;
            voiceText.VisibleCharacters = share < 1 ? (int)(share * voiceText.CharacterCount) : int.MaxValue;
        }
    }

    void GiveWay() => giveWay = Node.FadeTo(0, seconds: .2f);
}
