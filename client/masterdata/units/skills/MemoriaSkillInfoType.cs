/*
 * Numbers four kinds of memoria skill information from 1, so 0 names none.
 */
namespace MasterData;

public enum MemoriaSkillInfoType
{
    memoria = 1,
    avatar = 2,
    group_links = 3,
    link_skill = 4,
}
