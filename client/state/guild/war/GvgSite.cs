/*
 * Tracks who attacks and who holds one site, and with how many entries. It starts from a full site
 * record, and the smaller notices then overwrite just the values they carry, leaving the others as
 * they were.
 */
using Korvane.Network.Protobufs;

namespace Pellox.Network.Models;

/// <summary>One site of the war's map. A guild id of 0 means nobody.</summary>
public sealed class GvgSite
{
    public GvgSite(GvgSiteInfo info) => Update(info);

    public int Id { get; private set; }
    /// <summary>
    /// Looked up on the first read and then kept; a row that is not found stays null and is
    /// searched for again on the next read.
    /// </summary>
    public GvgSiteData? Site => field ??= MasterDataManager.Current.GvgSite.FirstOrDefaultWithErrorLog(Id);
    public int AttackGuildId { get; private set; }
    public int AttackEntriesCount { get; private set; }
    public int DefenseGuildId { get; private set; }
    public int DefenseEntriesCount { get; private set; }
    public bool IsOwnerFixed { get; private set; }
    public DateTimeOffset CounterAttackStartAt { get; private set; }
    /// <summary>
    /// An absent start time becomes the default, the earliest date there is, so this is then false.
    /// </summary>
    public bool IsPreparationCounterAttack => ServerDateTime.Now < CounterAttackStartAt;

    public void Update(GvgSiteInfo info)
    {
        (Id, IsOwnerFixed, CounterAttackStartAt) = (info.Id, info.IsOwnerFixed, info.CounterattackStartAt.ToServerTime());
        (AttackGuildId, AttackEntriesCount) = (info.AttackGuildId, info.AttackEntriesCount);
        (DefenseGuildId, DefenseEntriesCount) = (info.DefenseGuildId, info.DefenseEntriesCount);
    }

    /// <summary>
    /// The entry counts stay until a unit update brings new ones.
    /// </summary>
    public void Update(GvgNoticeSuccessDeclareWar notice) => AttackGuildId = notice.GuildId;

    public void Update(GvgUpdateSiteUnits update) =>
        (AttackEntriesCount, DefenseEntriesCount) = (update.AttackerStack, update.DefenderStack);

    public void Update(GvgNoticeOwnerChange notice)
    {
        (AttackGuildId, DefenseGuildId) = (notice.AttackGuildId, notice.DefenseGuildId);
        CounterAttackStartAt = notice.CounterattackStartAt.ToServerTime();
    }

    /// <summary>
    /// The flag is only ever set here; a full site record alone can take it back.
    /// </summary>
    public void Update(GvgNoticeOwnerConfirmation notice) =>
        (AttackGuildId, DefenseGuildId, IsOwnerFixed) = (notice.AttackGuildId, notice.DefenseGuildId, true);
}
