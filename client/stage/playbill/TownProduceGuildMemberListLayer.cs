namespace Korvane.Town.Produce;

public sealed class TownProduceGuildMemberListLayer : ViewLayer<ProduceGuildMemberListProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;

    /// <summary>The others of the player's guild who play that stage.</summary>
    public static IEnumerable<GuildGuildMemberDetail> MembersOn(int stageId) =>
        (EntityRepository.GetOrNull<GuildEntity>() is { IsGuildJoined: true } guild ? guild.Members : []).Where(member =>
            member.current_stage_id == stageId && !EntityRepository.Get<PlayerEntity>().IsMyself(member.player_id, member.world_id));

    protected override void OnLayerAppearOnce()
    {
        var members = MembersOn(Properties.ProduceStageId).OrderBy(member => member.role).ToList();
        this.OpenUntilClosed(dialog);
        gridScroll.Fill<ProfileThumbnailDetailCell>(cell => cell.Setup(members[cell.Index]));
        gridScroll.Setup(members.Count);
    }
}
