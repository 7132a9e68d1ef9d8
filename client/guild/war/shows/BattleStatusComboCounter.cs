/*
 * Shows a run of wins and counts it up with sounds and a voice. Set jumps to a number, while
 * CountUpTo runs a routine towards it; both go through Show, which stores the number and raises
 * Counted at each step.
 */
namespace Pellox.Town.Live.Gvg;

/// <summary>A team's wins in a row, counted up one by one. From ten it holds the state "hot", and from twenty "blazing".</summary>
public sealed class BattleStatusComboCounter : Component
{
    const int Step = 10, Silent = -1;

    public Text countText = null!;

    /// <summary>Its object is hidden without a win.</summary>
    public Tween pulse = null!;

    public float countUpDuration = .25f;
    public int comboSeThreshold1 = 30;
    public int comboSeThreshold2 = 10;

    // Both sides speak with one voice at a time.
    static int voiceChannel = Silent;

    int currentCount;

    /// <summary>
    /// The channel is static and outlives the counters, so it is forgotten when the main loop
    /// resets.
    /// </summary>
    static BattleStatusComboCounter() => MainLoop.Resetting += () => voiceChannel = Silent;

    public LayoutEvent<int> Counted { get; } = new();

    public void Set(int count)
    {
        StopAllRoutines();
        Show(count);
    }

    public void CountUpTo(int count, int voiceCharacterId)
    {
        // A run that has not grown, such as 5 to 1, is set without sound, and so is one on a
        // hidden object.
        if (count <= currentCount || !Node.ActiveInHierarchy)
        {
            Set(count);
            return;
        }
        StopAllRoutines();
        // Integer division finds a crossed ten: 9 to 10 and 8 to 12 count, 12 to 13 does not.
        var isRound = count / Step != currentCount / Step;
        (isRound ? SeType.GvG10Combo : SeType.GvGCombo).Play();
        if (isRound || currentCount == 0)
            Speak(isRound ? VoiceOf(count) : VoicePlayType.GvGFirstWin, voiceCharacterId);
        StartRoutine(CountUp(count));
    }

    static void Speak(VoicePlayType type, int characterId)
    {
        if (voiceChannel != Silent)
            SoundManager.Current.StopVoice(voiceChannel, .5f);
        voiceChannel = type.Play(characterId);
    }

    /// <summary>
    /// With the default thresholds, 10 gives Wins3, 20 and 30 give Wins2, and 40 gives Wins1.
    /// </summary>
    VoicePlayType VoiceOf(int count) => count <= comboSeThreshold2 ? VoicePlayType.GvGConsecutiveWins3
        : count <= comboSeThreshold1 ? VoicePlayType.GvGConsecutiveWins2
        : VoicePlayType.GvGConsecutiveWins1;

    IEnumerator CountUp(int count)
    {
        while (currentCount < count)
        {
            Show(currentCount + 1);
            pulse.PlayAnimation();
            yield return Wait.Seconds(countUpDuration);
        }
    }

    void Show(int count)
    {
        currentCount = count;
        pulse.Node.SetActive(count > 0);
        countText.Set(count);
        Node.SetState("hot", count >= Step);
        Node.SetState("blazing", count >= 2 * Step);
        Counted.Invoke(count);
    }
}
