/*
 * Resolves a quest of any event kind to its master data row once, then reads name, opponents,
 * stage and music from it, whatever the row's type. From these it builds the property bags for a
 * live battle, a result, a replay and a detail sheet. Replay and detail are pushed as views at
 * once, while the battle and result bags are returned to the caller.
 */
using Korvane.Common;
using Korvane.Town.Battle;

namespace Korvane.Town.Live.GameEvent;

/// <summary>A quest of any kind, as the battle and the result want to know it.</summary>
public sealed class GameEventQuestRef(RaidType raidType, int raidId, int questId)
{
    /// <summary>
    /// Encore quests come from a table of their own, the other kinds from the one that Quests()
    /// picks. The row is null if the id is not found, and the members below then fall back to an
    /// empty name and zeros.
    /// </summary>
    readonly IMasterData? row = raidType == RaidType.encore_event
        ? MasterDataManager.Current.RaidEncoreEventQuest.FirstOrDefaultWithErrorLog(questId)
        : raidType.Quests().FirstOrDefaultWithErrorLog(questId);

    public RaidType RaidType => raidType;
    public int RaidId => raidId;
    public IGameEventQuestSetting? Setting => (row as IGameEventQuest)?.Setting;

    public string Name => row switch
    {
        RaidQuestData quest => quest.Name,
        ITowerQuestSetting quest => quest.Name,
        RaidEncoreEventQuestData quest => quest.Name,
        _ => "",
    };

    /// <summary>
    /// Two setting types can hold this number, so each is tried in turn; 0 means that neither
    /// applies or that there is no row. The next two members follow the same pattern.
    /// </summary>
    public int NpcDeckId => (Setting as RaidQuestSettingData)?.NpcDeckId ?? (Setting as ITowerQuestSetting)?.NpcDeckId ?? 0;
    public int AvatarId => (Setting as RaidQuestSettingData)?.AvatarId ?? (Setting as ITowerQuestSetting)?.AvatarId ?? 0;

    public int CorrectionGroupId =>
        (Setting as RaidQuestSettingData)?.QuestLevelCorrectionGroupId ?? (Setting as ITowerQuestSetting)?.LevelCorrectionGroupId ?? 0;

    /// <summary>
    /// Builds a new dictionary at each read by going through the opponents' deck.
    /// </summary>
    public Dictionary<int, string> Thumbnails => GameEventUtility.CreateOverrideThumbnailInfo(raidId, NpcDeckId);

    // In all of these the host is that of a room, whose name then stands at the left.
    public RaidBattleProperties ToBattle(IGameEventBattleResponse response, IGameEventRoomMember? host, bool isStay) =>
        Fill(new RaidBattleProperties { BattleResponse = response, IsStayPreparationRoom = isStay }, response, host);

    public GameEventLiveResultProperties ToResult(IGameEventBattleResponse response, IGameEventRoomMember? host) => new()
    {
        BattleResponse = response,
        OverridePlayerName = host?.GetRoomName(),
        OverridePlayerProfile = host,
        QuestName = Name,
        OverrideThumbnailInfo = Thumbnails,
    };

    public void OpenReplay(IBattleResult battle, IGameEventRoomMember? host) =>
        ViewDirector.Current.Push("Battle", Fill(new BattleProperties { ReplayRaidType = raidType }, battle, host));

    public void OpenDetail(IBattleResult battle, IGameEventRoomMember? host) =>
        ViewDirector.Current.Push("CommonLiveResultDetail", new CommonLiveResultDetailProperties
        {
            BattleResult = battle,
            OverrideLeftPlayerName = host?.GetRoomName(),
            OverrideLeftPlayerProfile = host,
            RightPlayerName = Name,
            OverrideThumbnailInfo = Thumbnails,
        });

    /// <summary>
    /// Shared by battle and replay so that both show the same names, pictures, stage and music.
    /// Without a host the left name and profile are set to null, and without a setting the
    /// background is 0 and the cue null.
    /// </summary>
    T Fill<T>(T bag, IBattleResult battle, IGameEventRoomMember? host) where T : BattleProperties
    {
        (bag.BattleResult, bag.RightPlayerName, bag.OverrideThumbnailInfo) = (battle, Name, Thumbnails);
        (bag.OverrideLeftPlayerName, bag.OverrideLeftPlayerProfile) = (host?.GetRoomName(), host);
        (bag.BgResourceId, bag.BgmCue) = (Setting?.StageResourceId ?? 0, Setting?.BgmCue);
        return bag;
    }
}
