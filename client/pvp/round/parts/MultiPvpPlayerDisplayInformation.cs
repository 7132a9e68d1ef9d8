using SkiaSharp;

namespace Korvane.Town.MultiPvp;

/// <summary>The troupes' colours, at the root of a screen. Whoever is no player has that of the Strays.</summary>
public sealed class MultiPvpPlayerDisplayInformation : Component
{
    /// <summary>By matching id, from 1.</summary>
    public List<SKColor> colors = [];

    public SKColor npcColor;

    public static SKColor ColorOf(Component widget, MultiPvpMultiPvpBattleGroupPlayer? player)
    {
        var table = widget.Node.GetAbove<MultiPvpPlayerDisplayInformation>()!;
        return player?.matching_id is { } id && id >= 1 && id <= table.colors.Count ? table.colors[id - 1] : table.npcColor;
    }

    /// <summary>For a painted piece, whose own shading darkens it again.</summary>
    public static SKColor TintOf(Component widget, MultiPvpMultiPvpBattleGroupPlayer? player) =>
        Tweens.Mix(ColorOf(widget, player), SKColors.White, .22f);

    /// <summary>A name in its colour, for a text with tags.</summary>
    /// <param name="lightness">How far the colour goes toward white, for a dark ground.</param>
    public static string NameOf(
        Component widget, MultiPvpMultiPvpBattleGroupPlayer? player, int npcSettingId = 0, float lightness = 0)
    {
        var color = Tweens.Mix(ColorOf(widget, player), SKColors.White, lightness);
        var name = player?.name ?? LampRound.Strays(npcSettingId)?.NpcName ?? "";
        return $"<color=#{color.Red:X2}{color.Green:X2}{color.Blue:X2}><b>{RichText.Escape(name)}</b></color>";
    }
}

/// <summary>A dot in a troupe's colour.</summary>
public sealed class MultiPvpPlayerEmblem : Component
{
    public Surface dot = null!;

    public void Setup(MultiPvpMultiPvpBattleGroupPlayer? player) => dot.Fill = MultiPvpPlayerDisplayInformation.ColorOf(this, player);
}

/// <summary>A lamp with its level and its owner's colours. Its states are house, unknown, unlit and unclaimed.</summary>
public sealed class MultiPvpLandmarkIcon : Component
{
    public Graphic foot = null!;
    public Graphic flag = null!;
    public Text levelText = null!;

    public void Setup(MultiPvpSiteData site) => Setup(site, LampRound.Map.GetOwnerPlayer(site.Id), LampRound.LevelOf(site.Id));

    public void Setup(MultiPvpSiteData site, MultiPvpMultiPvpBattleGroupPlayer? owner, int level)
    {
        foot.Color = flag.Color = MultiPvpPlayerDisplayInformation.TintOf(this, owner);
        levelText.Value = level > 0 ? $"{level}" : "?";
        Node.SetState("house", site.StartPosition);
        Node.SetState("unknown", !site.StartPosition && level == 0);
        Node.SetState("unlit", owner is null && level > 0);
        Node.SetState("unclaimed", owner is null && level == 0);
    }
}
