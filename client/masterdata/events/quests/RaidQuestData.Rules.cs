/*
 * Finds the quest's setting and takes the banner avatar from it, or InvalidAvatarId when there is
 * none.
 */
namespace MasterData;

public sealed partial class RaidQuestData : IGameEventQuest
{
    public const int InvalidAvatarId = 0;

    public RaidQuestSettingData? QuestSetting => field ??= Tables.RaidQuestSetting.FirstOrDefaultWithErrorLog(QuestSettingId);

    public int AvatarIdForBanner => QuestSetting?.AvatarId ?? InvalidAvatarId;

    IGameEventQuestSetting? IGameEventQuest.Setting => QuestSetting;
}
