/*
 * Presents characters on a slide, with name, origin, traits and position in the list. Begin has to
 * come first: it sorts the ids, gives them to the slide and registers Introduce, which fills in
 * the texts when the selection changes. Slide and counter use the same id array, so the number
 * shown follows the slide's order.
 */
namespace Pellox.Common;

/// <summary>Introduces the people of the town one after the other, by itself or at the player's pace.</summary>
public sealed class WhosWho : Component
{
    public CommonCharacterSlide characterSlide = null!;
    public Text nameText = null!;
    public Text originText = null!;
    public Text characterText = null!;
    public List<Text> traitNames = [];
    public List<Text> traitTexts = [];
    public Text countText = null!;
    public Tween turnTween = null!;

    int[] characterIds = [];

    public void Begin(int characterId)
    {
        characterIds =
        [
            .. MasterDataManager.Current.Character.Where(character => character.IsValidDownloadDisplay)
                .OrderBy(character => character.Phonetic, ReadingComparer.Instance).Select(character => character.Id),
        ];
        characterSlide.Initialize(characterIds, isDownload: true, selectedCharacterId: characterId);
        characterSlide.SetSelectionChanged(Introduce);
        characterSlide.UpdateUI();
        characterSlide.OnAnimation(CommonCharacterSlide.TransitionType.First);
        // Shows the first person by a direct call, with the id that the slide itself reports.
        Introduce(characterSlide.SelectCharacterId);
    }

    void Introduce(int characterId)
    {
        if (MasterDataManager.Current.Character.FirstOrDefault(characterId) is not { } character)
            return;
        (nameText.Value, originText.Value) = (character.Name, character.Origin);
        ShowDetails(character.Details.Split('\n'));
        // The index starts at 0, so the third of 40 shows as 3 and 40.
        countText.Format(Array.IndexOf(characterIds, characterId) + 1, characterIds.Length);
        turnTween.PlayAnimation();
    }

    // A sentence about the person, then lines such as "Wants: …".
    void ShowDetails(string[] lines)
    {
        characterText.Value = lines[0];
        for (var i = 0; i < traitNames.Count; i++)
        {
            // Only the first colon splits: "Likes: tea: green" gives "Likes" and "tea: green". A
            // line without a colon is all text, and a missing line empties both fields, so nothing
            // stays from the person before.
            var parts = (lines.ElementAtOrDefault(i + 1) ?? "").Split([':', '：'], 2, StringSplitOptions.TrimEntries);
            (traitNames[i].Value, traitTexts[i].Value) = (parts.Length > 1 ? parts[0] : "", parts[^1]);
        }
    }
}
