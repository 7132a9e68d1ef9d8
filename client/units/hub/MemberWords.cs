namespace Korvane.Town.Member.Top;

public static class MemberWords
{
    /// <summary>One of the things that the performer says when tapped.</summary>
    public static string Of(UnitPlayerSubUnit unit) => LocalizationText.Get(
        VoiceExtensions.WordsKey(unit.character.character_id, VoicePlayType.MemberTopAvatarTap.GetVoiceCueName(unit.character.unit_id)));
}
