/*
 * Draws one RankingLine, either as a row of RankingList or as the player's own line below it.
 * Setup fills the texts and the button, then ShowWho chooses between guild crest, performer and
 * face. Rows are reused, so visibility is set both ways and onDetail is replaced every time.
 */
namespace Pellox.Common;

/// <summary>It holds the state on for the player's own line.</summary>
public sealed class RankingRow : InfiniteGridCell
{
    public CommonRankingEmblem place = null!;
    public Node noPlace = null!;
    public ProfileThumbnail face = null!;
    public GuildThumbnail crest = null!;
    public AvatarThumbnail unitFace = null!;
    public Text nameText = null!;
    public Text noteText = null!;
    public ProfileEmblem emblem = null!;
    public Text scoreText = null!;
    public CommonPushButton detailButton = null!;
    public Node borderLine = null!;

    Action? onDetail;

    public void Setup(RankingLine line, GameMode gameMode)
    {
        place.Node.SetActive(line.Place > 0);
        noPlace.SetActive(line.Place <= 0);
        place.Setup(line.Place);
        (nameText.Value, scoreText.Value, onDetail) = (line.Name, line.Score, line.OnDetail);
        noteText.SetOrHide(line.Note);
        detailButton.Node.SetActive(onDetail is not null);
        borderLine.SetActive(line.EndsGroup);
        Node.SetState(States.On, line.IsMine);
        ShowWho(line, gameMode);
    }

    /// <summary>
    /// Added once and reading onDetail at the click; a listener added in Setup would pile up with
    /// each reuse.
    /// </summary>
    protected override void OnCreated() => detailButton.OnClickUp.AddListener(() => onDetail?.Invoke());

    void ShowWho(RankingLine line, GameMode gameMode)
    {
        crest.Node.SetActive(line.Guild is not null);
        face.Node.SetActive(line is { Guild: null, Unit: null });
        unitFace.Node.SetActive(line.Unit is not null);
        if (line.Unit is { } unit)
        {
            unitFace.Setup(unit);
            unitFace.SetupProfile(line.Player, gameMode);
        }
        emblem.Node.SetActive(line.Player is { EmblemId: not 0 });
        crest.button.Node.SetActive(false);
        // A guild goes before a player here. One that does not open gets its icon only, and a
        // background id of 0 falls back to the icon's own id: icon 7 with background 0 uses 7 for
        // both.
        if (line is { OpensGuild: true, Guild: { } other })
            crest.Setup(other, isButtonActive: true);
        else if (line.Guild is { } guild)
            crest.SetupIcon(guild.IconId, guild.IconBackGroundId == 0 ? guild.IconId : guild.IconBackGroundId);
        else if (line.Player is { } player)
        {
            face.SetupProfile(player, gameMode);
            emblem.SetupById(player.EmblemId);
        }
        else
        {
            // With neither guild nor player the line counts as the player's own.
            face.SetupMyIcon();
            face.SetupMyIconFrame();
        }
    }
}
