/*
 * Answers questions that start from a bare avatar or unit id, walking from avatar to unit to
 * character in the current master data. Lookups that must succeed report a data fault through
 * Missing, while the plain getters return null.
 */
namespace MasterData;

public static class UnitAvatar
{
    public const int EmptyCharacterId = 0;
    public const int EmptyDefaultCostumeId = 0;
    public const int EmptyDefaultHairId = 0;

    static MasterDataManager Tables => MasterDataManager.Current;

    public static SubUnitAvatarData? GetSubUnitAvatar(int avatarId) => Tables.SubUnitAvatar.FirstOrDefault(avatarId);

    public static SubUnitData? GetSubUnit(int avatarId) => GetSubUnitAvatar(avatarId)?.WearableSubUnit;

    public static int AvatarIdToCharacterId(int avatarId) => GetSubUnit(avatarId)?.CharacterId ?? Missing<int>(avatarId);

    /// <summary>
    /// Unlike AvatarIdToCharacterId, an unknown id is no fault here and gives 0.
    /// </summary>
    public static int SubUnitIdToCharacterIdOrDefault(int subUnitId) =>
        Tables.SubUnit.FirstOrDefault(subUnitId)?.CharacterId ?? EmptyCharacterId;

    /// <summary>The avatar that a unit's fragments show: its least rare one.</summary>
    public static SubUnitAvatarData? GetSubUnitAvatarForFragment(int subUnitId) =>
        Tables.SubUnitAvatar.Where(avatar => avatar.WearableSubUnitId == subUnitId).MinBy(avatar => avatar.Rarity)
        ?? DataFault.Report<SubUnitAvatarData>($"該当するアバターが存在しません。subUnitId：{subUnitId}");

    /// <summary>
    /// The avatar is looked up only to check that the id exists; a known one gets the empty costume
    /// id, 0.
    /// </summary>
    public static int GetDefaultCostumeId(int avatarId) =>
        GetSubUnitAvatar(avatarId) is null ? Missing<int>(avatarId) : EmptyDefaultCostumeId;

    public static int GetDefaultHairId(int avatarId) => GetSubUnitAvatar(avatarId) is null ? Missing<int>(avatarId) : EmptyDefaultHairId;

    public static UnitType GetUnitType(int avatarId) => GetSubUnit(avatarId)?.UnitType ?? Missing<UnitType>(avatarId);

    /// <summary>
    /// Callers that go through GetSubUnit arrive here for a missing unit as well as for a missing
    /// avatar.
    /// </summary>
    static T Missing<T>(int avatarId) where T : struct => DataFault.Report<T>($"該当するアバターが存在しません。avatarId：{avatarId}");
}
