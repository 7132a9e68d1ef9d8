namespace Pellox.Common;

/// <summary>Introduces the people of the town one after the other, by itself or at the player's pace.</summary>
public sealed class WhosWho : Component
{
    public UITextureLoader portrait = null!;
    public Text nameText = null!;
    public Text originText = null!;
    public Text characterText = null!;
    public List<Text> traitNames = [];
    public List<Text> traitTexts = [];
    public Text countText = null!;
    public CommonPushButton previousButton = null!;
    public CommonPushButton nextButton = null!;
    public Tween turnTween = null!;
    public float autoMoveDuration = 8;

    CharacterData[] characters = [];
    int index;
    float shownSeconds;

    public void Begin(int characterId)
    {
        characters =
        [
            .. MasterDataManager.Current.Character.Where(character => character.IsValidDownloadDisplay)
                .OrderBy(character => character.Phonetic, ReadingComparer.Instance),
        ];
        index = Math.Max(0, Array.FindIndex(characters, character => character.Id == characterId));
        Turn(0);
    }

    protected override void OnCreated()
    {
        previousButton.OnClickUp.AddListener(() => Turn(-1));
        nextButton.OnClickUp.AddListener(() => Turn(1));
    }

    protected override void OnUpdate()
    {
        if ((shownSeconds += Time.UnscaledDelta) >= autoMoveDuration)
            Turn(1);
    }

    void Turn(int step)
    {
        if (characters is [])
            return;
        (index, shownSeconds) = ((index + step + characters.Length) % characters.Length, 0);
        var character = characters[index];
        (nameText.Value, originText.Value) = (character.Name, character.Origin);
        ShowDetails(character.Details.Split('\n'));
        countText.Format(index + 1, characters.Length);
        portrait.LoadAssetBundle(ResourcePaths.Format(PathType.TitleCharacter, character.Id));
        turnTween.PlayAnimation();
    }

    // A sentence about the person, then lines such as "Wants: …".
    void ShowDetails(string[] lines)
    {
        characterText.Value = lines[0];
        for (var i = 0; i < traitNames.Count; i++)
        {
            var parts = (lines.ElementAtOrDefault(i + 1) ?? "").Split([':', '：'], 2, StringSplitOptions.TrimEntries);
            (traitNames[i].Value, traitTexts[i].Value) = (parts.Length > 1 ? parts[0] : "", parts[^1]);
        }
    }
}
