/*
 * Lists guildmates whose current stage is the one named in the properties, ordered by role.
 * Refresh fills the grid at once from the guild data already held, and again when the member
 * request is answered. The cell callback reads the members array by index.
 */
namespace Korvane.Town.Produce;

public sealed class TownProduceGuildMemberListLayer : ViewLayer<ProduceGuildMemberListProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;

    GuildGuildMemberDetail[] members = [];

    /// <summary>The others of the player's guild who play that stage.</summary>
    public static IEnumerable<GuildGuildMemberDetail> MembersOn(int stageId) =>
        (EntityRepository.GetOrNull<GuildEntity>() is { IsGuildJoined: true } guild ? guild.Members : []).Where(member =>
            member.current_stage_id == stageId && !EntityRepository.Get<PlayerEntity>().IsMyself(member.player_id, member.world_id));

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        gridScroll.Fill<ProfileThumbnailDetailCell>(cell => cell.Setup(members[cell.Index]));
        Refresh();
        // When they were last here may have been heard hours ago.
        this.Send(new GuildMembersRequest(), _ => Refresh());
    }

    void Refresh()
    {
        // The array is replaced before the grid gets its count, so no cell asks for an index
        // beyond it.
        members = [.. MembersOn(Properties.ProduceStageId).OrderBy(member => member.role)];
        gridScroll.Setup(members.Length);
    }
}
