namespace Korvane.Town.Member;

public static class UnitUtility
{
    /// <summary>Turns the refusal to take a unit out of a duel's cast into a question; other errors are left alone.</summary>
    /// <param name="okButtonAction">Sends the request again, confirmed.</param>
    public static void ErrorHandleForUnitInDeck(this Component owner, ErrorNameType errorNameType, Action okButtonAction)
    {
        var messageKey = errorNameType switch
        {
            ErrorNameType.KorvanePvpIncludePvpDeckError => "IncludePvpDeckMessage",
            ErrorNameType.KorvanePvpExIncludePvpExDeckError => "IncludePvpExDeckMessage",
            _ => null,
        };
        if (messageKey is not null)
            owner.Ask(Question("IncludePvpDeck", "ConfirmChanges", messageKey), okButtonAction);
    }

    /// <summary>Cancel or OK, for the generic dialog.</summary>
    public static CommonDialogProperties Question(string tag, string titleKey, string messageKey, params ReadOnlySpan<object?> args)
    {
        var question = Questions.Of(tag, titleKey, messageKey, "dialog_button_ok", icon: "units");
        question.Message = LocalizationText.Format(messageKey, args);
        return question;
    }

    /// <summary>Opens what Friendship gives to these kinds of unit.</summary>
    public static void PushRankBonus(int[] subUnitIds, CharacterPlayerCharacterRank[]? otherPlayerRanks = null) =>
        ViewDirector.Current.Push("TownArchiveCharacterRankBonusDialog", new ArchiveCharacterRankBonusProperties
        {
            TabType = ArchiveCharacterRankBonusTabType.UnitBonus, SubUnitIds = subUnitIds, OtherPlayerCharacterRanks = otherPlayerRanks,
        });

    /// <summary>Kinds that the game data lacks are left out.</summary>
    public static int[] FirstAvatarIds(IEnumerable<int> subUnitIds) =>
        [.. subUnitIds.Select(id => MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(id)?.FirstAvatar?.Id).OfType<int>()];

    /// <summary>Whether a layout's date has come. What is no date never does.</summary>
    public static bool HasBegun(string startAt) => ServerDateTime.IsValidStartAtNotDefault(ServerDateTime.ParseOrDefault(startAt));
}
