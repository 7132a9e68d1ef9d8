/*
 * Fills a sheet of texts from a sub unit and its character, then shows it and lets it take
 * touches. Setup writes the texts and activates the node. PlayForward and PlayBackwards run the
 * tagged tweens one way or the other and keep IsActive in step with the raycast blocking. Hide
 * switches the node off at once and changes neither of those two.
 */
namespace Pellox.Common;

/// <summary>The sheet that tells who a unit is. A fact that the game data leaves empty is left out with its line.</summary>
public sealed class CommonProfileInformation : Component
{
    const string AnimationTag = "Profile";

    public Text profileName = null!;
    public Text birthdateText = null!;
    public Text bloodTypeText = null!;
    public Text constellationText = null!;
    public Text heightText = null!;
    public Text weightText = null!;
    public Text bwhText = null!;
    public Text illustratorText = null!;
    public Text cvText = null!;
    public Text originText = null!;
    public Text likesText = null!;
    public Text hobbiesText = null!;
    public Text detailsText = null!;
    public CanvasGroup opacityGroup = null!;
    public CommonPushButton backButton = null!;
    [Below] public List<Tween> animations = [];

    public CommonPushButton BackButton => backButton;
    public bool IsActive { get; private set; }

    public void Setup(SubUnitData subUnit)
    {
        // Without a character nothing changes: the old texts stay, and so does the node's
        // visibility.
        if (subUnit.Character is not { } character)
            return;
        profileName.Set(character.Name);
        // The one date fills both arguments of the pattern. A missing birthdate becomes a hyphen
        // text, so this line stays where the facts passed to Tell would lose theirs.
        birthdateText.Value = character.HasBirthdate
            ? LocalizationText.Format("BirthdayValue", character.MoveToServerTimeBirthdate, character.MoveToServerTimeBirthdate)
            : LocalizationText.Get("constellation_hyphen");
        Tell(bloodTypeText, character.BloodType);
        Tell(constellationText, character.ConstellationType);
        Tell(heightText, character.Height);
        Tell(weightText, character.Weight);
        Tell(bwhText, character.Bwh);
        // The flag alone decides, so an override that is empty still wins over the character's
        // illustrator and hides the line.
        Tell(illustratorText, subUnit.IsOverrideIllustrator ? subUnit.Illustrator : character.Illustrator);
        Tell(cvText, subUnit.IsOverrideCv ? subUnit.Cv : character.Cv);
        Tell(originText, character.Origin);
        Tell(likesText, character.Likes);
        Tell(hobbiesText, character.Hobbies);
        // Written without Tell, so empty details leave the text's parent as it is.
        detailsText.Value = subUnit.IsOverrideDetails ? subUnit.Details : character.Details;
        opacityGroup.BlocksRaycasts = true;
        Node.SetActive(true);
    }

    public void Hide() => Node.SetActive(false);

    public void PlayForward() => Play(isOpen: true);

    public void PlayBackwards() => Play(isOpen: false);

    public void ShowBackButton() => backButton.Node.SetActive(true);

    void Play(bool isOpen)
    {
        // Touches are let through as soon as closing begins, not when the tweens have ended.
        IsActive = opacityGroup.BlocksRaycasts = isOpen;
        foreach (var animation in animations.Where(static tween => tween.AnimationTags.Contains(AnimationTag)))
        {
            if (isOpen)
                animation.PlayForward();
            else
                animation.PlayBackward();
        }
    }

    static void Tell(Text text, string fact)
    {
        text.Value = fact;
        // Set in both directions, so a line hidden for one character returns for the next that has
        // the fact.
        text.Node.Parent!.SetActive(fact is not "");
    }
}
