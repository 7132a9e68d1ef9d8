/*
 * Resolves a link unit's master data on first use and keeps it, so changing avatar_id afterwards
 * has no effect once the avatar was found.
 */
namespace Korvane.Network.Apis;

/// <summary>One link unit of another player's deck.</summary>
public partial class UnitLinkSkillUnit
{
    public SubUnitAvatarData? Avatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatar_id);
    public UnitTalentType TalentType => (UnitTalentType)talent_type;
    public bool IsAwakened => token_id > 0;
    public LinkSkillSubUnitData[] LinkSkillSubUnits => field ??= [.. DeckLinkSkill.GrantedBy(Avatar)];
}
