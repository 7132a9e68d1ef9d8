/*
 * Resolves the row's two ids to master rows on first use; a null result isn't kept, so the next
 * read searches again.
 */
namespace MasterData;

public sealed partial class LinkSkillLevelData
{
    public LinkSkillData? LinkSkill => field ??= Tables.LinkSkill.FirstOrDefaultWithErrorLog(LinkSkillId);

    public MemoriaSkillData? MemoriaSkill => field ??= Tables.MemoriaSkill.FirstOrDefaultWithErrorLog(MemoriaSkillId);
}
