namespace Korvane.Town.Profile;

static class BorderChoice
{
    const string ConfirmChangeToDefaultViewName = "ConfirmChangeToDefaultViewName";

    /// <summary>Goes on with the chosen border if it fits the character, and otherwise offers the plain one.</summary>
    /// <param name="done">Gets none if there is no border to write, so that the stored one stays.</param>
    public static void ConfirmBorder(
        this Component owner, BorderModel? chosen, IEnumerable<BorderModel> owned, int characterId, Action<int?> done)
    {
        if (chosen?.IsSettable(characterId) != false)
            done(chosen?.Id);
        else if (owned.FirstOrDefault(border => border.IsDefault) is not { } plain)
            owner.ShowLocalizedToast("card.border.bound");
        else
        {
            var question = Questions.Of(
                ConfirmChangeToDefaultViewName, "card.border.title", "card.border.question", "dialog_button_decision", "passport");
            owner.Ask(question, () => done(plain.Id));
        }
    }
}
