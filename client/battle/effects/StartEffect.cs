/*
 * Play picks a title key and a voice type from the game mode, writes the title into the texts, and
 * then restarts the timeline it inherits from TimedEffect, whose end hides the node again.
 */
namespace Korvane.Town.Battle;

/// <summary>The title with which a battle opens, and a word from one of the cast.</summary>
public sealed class StartEffect : TimedEffect
{
    [Below] public List<Text> modeTexts = [];
    public string stageTitleLocalizationKey = "Eff_BattleStart-01";
    public string bossTitleLocalizationKey = "Eff_BattleStart-03";
    public string otherTitleLocalizationKey = "Eff_BattleStart-05";

    public void Play(GameMode mode, int[] useCharacterIds)
    {
        var (key, voice) = mode switch
        {
            GameMode.stage => (stageTitleLocalizationKey, VoicePlayType.ProduceStart),
            GameMode.boss => (bossTitleLocalizationKey, VoicePlayType.ProduceBossChallengeStart),
            GameMode.raid => (otherTitleLocalizationKey, VoicePlayType.RaidStart),
            GameMode.gvg => (otherTitleLocalizationKey, VoicePlayType.GvGBattleStart),
            _ when mode.IsContest() => (otherTitleLocalizationKey, VoicePlayType.PvpStart),
            _ => (null, VoicePlayType.None),
        };
        // A mode that the switch does not name ends here, before anything is shown, sounded or
        // spoken.
        if (key is null)
        {
            Log.Error($"開始演出は{mode}には対応していません。");
            return;
        }
        modeTexts.ForEach(text => text.SetLocalizationKey(key));
        Begin();
        SeType.StartProduce.Stack();
        // Ids of 0 are left out, so a cast of {0, 7, 9} is handed over as {7, 9}.
        voice.Play(Array.FindAll(useCharacterIds, id => id != 0));
    }
}
