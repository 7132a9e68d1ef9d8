/*
 * Plays the cut-in for a raid boss and remembers in the player's preferences which bosses were
 * announced. DueIn picks a boss, StartAnimation records it and starts the timeline, and OnDisabled
 * undoes what the start changed: the picture, the music and the voice. Both ends share
 * currentModel, which stays set from the start until the node is disabled, not just until the
 * timeline ends.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The cut-in that announces a Deep-Sea Guest, once: the screen tears open, and there it is.</summary>
public sealed class RaidBossEncount : Component
{
    public Timeline director = null!;
    public FrozenPicture capture = null!;
    public RaidBossFigure figure = null!;
    public Text nameText = null!;
    public CommonPushButton toEventButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton voiceButton = null!;
    public string playVoiceCueName = "";

    RaidBossData? currentModel;
    Action? onToEvent;
    string currentBgm = "";
    int voiceChannel = -1;

    public bool IsPlaying => currentModel is not null;

    /// <summary>The first guest in the harbour whom the player has not met, if it is the hour for it.</summary>
    public static RaidBossData? DueIn(GameEventOverview overview) =>
        PlayerRankBonusType.unlock_raid.IsLocked() || !CommonStageLock.IsUnlocked(GameEventConstants.RaidBossLockKey)
        || overview.prohibited_period.IsWithinPeriod
            ? null
            : overview.open_raid_boss_ids.Select(id => MasterDataManager.Current.RaidBoss.FirstOrDefaultWithErrorLog(id))
                .FirstOrDefault(boss => boss is { IsWithinBattlePeriod: true } && !WasAnnounced(boss.Id));

    public static bool WasAnnounced(int raidBossId) => Announced(raidBossId).Contains(raidBossId);

    public static void MarkAsAnnounced(int raidBossId)
    {
        // The list is written before the single key, because Announced reads both. With the list
        // [3] and latest 5, marking 7 stores [3, 5] and then latest 7; in the other order the 5
        // would be lost.
        PlayerPrefsJson.SetPrefsList(PlayerPrefsKeys.RaidBossEncountAll, [.. Announced(raidBossId)]);
        Settings.SetInt(PlayerPrefsKeys.RaidBossEncount, raidBossId);
        Settings.Save();
    }

    public void StartAnimation(RaidBossData model, Action onToEvent)
    {
        (currentModel, this.onToEvent, currentBgm) = (model, onToEvent, ComponentLocator.Get<BgmSwitcher>().CurrentBgm);
        // Recorded at the start, so a cut-in that is broken off counts as announced too.
        MarkAsAnnounced(model.Id);
        SoundManager.Current.StopBGM(time: 0.5f);
        // Frozen before the node is activated, so that the cut-in is not itself in the picture.
        capture.Freeze(CameraCaptureType.Raw);
        Node.SetActive(true);
        nameText.Value = model.NameOneliner();
        figure.Setup(model);
        this.BlockTapsFor(director.Duration);
        TimelinePlayer.PlayEffect(director);
    }

    public void TearOpen() => capture.Thaw(isSkip: false);

    /// <summary>A guest without a voice of its own sounds like a foghorn.</summary>
    public void PlayVoice()
    {
        if (currentModel is { VoicePack: not "" and var pack })
            voiceChannel = SoundManager.Current.PlayVoice(ResourcePaths.Format(PathType.Voice, pack), playVoiceCueName);
        else
            SeType.GameEventRaidBossResult.Play();
    }

    public void Close() => Node.SetActive(false);

    protected override void OnCreated()
    {
        closeButton.OnClickUp.AddListener(Close);
        voiceButton.OnClickUp.AddListener(PlayVoice);
        toEventButton.OnClickUp.AddListener(() =>
        {
            Close();
            // The callback is still there after Close, since OnDisabled clears the model but not
            // onToEvent.
            onToEvent?.Invoke();
        });
    }

    // Also when the menu around it closes.
    protected override void OnDisabled()
    {
        // Without a started cut-in there is no music to restore, and a second call finds the model
        // already null.
        if (!IsPlaying)
            return;
        currentModel = null;
        capture.Release();
        ComponentLocator.GetOrNull<BgmSwitcher>()?.SetupBgmForFileName(currentBgm);
        if (voiceChannel >= 0)
            VoiceExtensions.Stop(voiceChannel);
        voiceChannel = -1;
    }

    static IEnumerable<int> Announced(int visitorId)
    {
        var (latest, all) = (PlayerPrefsKeys.RaidBossEncount, PlayerPrefsKeys.RaidBossEncountAll);
        // Runs before the read, so that whatever ForgetEarlierRun drops from the two keys is not
        // counted below.
        MasterDataManager.Current.RaidBoss.FirstOrDefault(visitorId)?.ForgetEarlierRun(latest, all);
        return PlayerPrefsJson.GetPrefsList<int>(all).Union([Settings.GetInt(latest)]);
    }
}
