namespace Pellox.Common;

/// <summary>One line of any ranking: a player's, or a guild's.</summary>
/// <param name="Place">0 for none.</param>
/// <param name="Score">In words, with its unit.</param>
public sealed record RankingLine(int Place, string Name, string Score)
{
    /// <summary>Whose face and nickname it shows. The player's own line needs neither this nor a guild.</summary>
    public IOtherPlayerProfile? Player { get; init; }

    public IGuild? Guild { get; init; }

    /// <summary>A click on the crest opens the guild.</summary>
    public bool OpensGuild { get; init; }

    /// <summary>A performer in place of the face.</summary>
    public AvatarThumbnailModel? Unit { get; init; }

    /// <summary>A second line under the name.</summary>
    public string Note { get; init; } = "";

    public bool IsMine { get; init; }

    /// <summary>Places are left out below it.</summary>
    public bool EndsGroup { get; init; }

    /// <summary>Gives the line a button.</summary>
    public Action? OnDetail { get; init; }
}
