/*
 * Shows the full-screen guild war announcements: last season's result, the season music, the class
 * of the week and the bonus characters. The base layer sets the course: Fill runs once at
 * initialisation, timeline and sound start on first appearance, and the close button records the
 * view as seen and closes it. Each subclass supplies its contents and its record, which goes to
 * GvgFirstLooks, where Due compares it when listing what is still to be shown.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>An announcement over the whole screen. It counts as seen only when the player closes it.</summary>
public abstract class GvgPresentationLayer : ViewLayer
{
    public CommonTouchCloseButton closeButton = null!;
    public Timeline timeline = null!;
    public SeType sound;

    protected virtual bool CanClose => true;

    protected abstract void Fill();

    protected abstract void RecordAsSeen();

    protected override void InitializeOnce()
    {
        Fill();
        // CanClose is asked at each press, so a press that comes too early is ignored and records
        // nothing. Recording comes before closing, so that a call to Due after the closing already
        // finds the record.
        closeButton.Button.OnClickUp.Where(_ => CanClose).Subscribe(_ =>
        {
            RecordAsSeen();
            CloseView();
        }).AddTo(this);
    }

    protected override void OnLayerAppearOnce()
    {
        timeline.Play();
        sound.Play();
    }
}

public sealed class TownGvgSeasonResultAnnouncementLayer : GvgPresentationLayer
{
    public GvgClassIcon classIcon = null!;
    public Text classText = null!;
    public Text rankingText = null!;
    public Text guildPointText = null!;
    public Text playerPointText = null!;

    protected override void Fill()
    {
        // Due offers the season result only when this ranking is valid, and Fill relies on that
        // without checking again.
        var result = War.PreviousSeasonRanking;
        classIcon.Setup(result.GvgClassType);
        classText.Value = result.GvgClassType.ToName();
        rankingText.Set(result.rank_in_guild_class);
        guildPointText.Set(result.season_total_tour_point);
        playerPointText.Set(War.PreviousSeasonPlayerTourPoint);
    }

    protected override void RecordAsSeen() => GvgFirstLooks.SawSeasonResult();
}

public sealed class TownGvgSeasonMusicLayer : GvgPresentationLayer
{
    public Text seasonText = null!;

    /// <summary>
    /// Presses of the close button have no effect until the timeline has stopped.
    /// </summary>
    protected override bool CanClose => !timeline.IsPlaying;

    protected override void Fill()
    {
        var season = MasterDataManager.Current.GvgSeason.FirstOrDefaultWithErrorLog(SeasonId);
        seasonText.Format(season?.Title, season?.TitleSuffix);
    }

    protected override void RecordAsSeen() => GvgFirstLooks.SawSeasonMusic();
}

public sealed class TownGvgClassAnnouncementLayer : GvgPresentationLayer
{
    public GvgClassIcon classIcon = null!;
    public Text classText = null!;
    public Text worldNameText = null!;
    public Text guildNameText = null!;

    protected override void Fill()
    {
        classIcon.Setup(War.CurrentWeekRanking.GvgClassType);
        classText.Value = War.CurrentWeekRanking.GvgClassType.ToName();
        worldNameText.Value = MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(WorldSettings.CurrentWorldId)?.Name ?? "";
        guildNameText.Value = EntityRepository.Get<GuildEntity>().Guild.name;
    }

    protected override void RecordAsSeen() => GvgFirstLooks.SawClass();
}

public sealed class TownGvgBonusCharacterDialogLayer : GvgPresentationLayer
{
    [Below] public List<BonusCharacterThumbnail> bonusCharacterThumbnails = [];
    public List<Text> statusParameters = [];

    protected override void Fill()
    {
        var (tables, rows) = (MasterDataManager.Current, BonusCharacters);
        bonusCharacterThumbnails.Deal(rows, (slot, row) =>
            slot.Setup(row.CharacterId, tables.Character.FirstOrDefaultWithErrorLog(row.CharacterId)?.Name ?? ""));
        // An effect is kept if at least one bonus character has its group, so characters who share
        // a group do not repeat it. Characters of groups 1, 1 and 2 against effects of groups 1, 2
        // and 3 give the effects of 1 and 2, once each.
        var effects =
            tables.GvgCharacterBonusEffect.Where(effect => rows.Any(row => row.CharacterBonusGroupId == effect.CharacterBonusGroupId));
        // AddType decides both the wording and the displayed form of the value, so the two calls
        // have to agree.
        statusParameters.Deal([.. effects], (Text text, GvgCharacterBonusEffectData effect) => text.Format(
            effect.ParameterType.ToName(),
            LocalizationText.Format(effect.AddType.ToParameterLocalizationKey(effect.Value),
                effect.AddType.ToDisplayedValue(effect.Value))));
    }

    protected override void RecordAsSeen() => GvgFirstLooks.SawBonusCharacters();
}
