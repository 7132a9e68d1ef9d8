namespace Korvane.Town.Archive;

public static class ArchiveVoices
{
    extension(VoiceData voice)
    {
        public bool IsPossession => EntityRepository.GetOrNull<ArchiveEntity>()?.IsPossessionVoice(voice.Id) == true;

        public string Words => LocalizationText.Get(VoiceExtensions.WordsKey(voice.CharacterId, voice.GetCueName()));

        /// <summary>Whoever is speaking falls silent first.</summary>
        public void PlayAlone()
        {
            VoiceExtensions.Stop(-1);
            VoiceExtensions.Speak(voice.CharacterId, voice.GetCueName());
        }
    }

    /// <summary>Shows what they cost together, in the currency of the first.</summary>
    /// <returns>Whether it can be paid.</returns>
    public static bool SetupCost(this Korvane.Common.Shop.Price price, VoiceData[] voices) =>
        price.SetupCost(voices.Sum(voice => (long)voice.PaymentItemQuantity), voices[0].PaymentItemType, voices[0].PaymentItemId);

    public static void ShowWalletFor(IEnumerable<VoiceData> voices) => Broker.Default.Publish(
        new ActiveWalletBar(true, [.. voices.Select(voice => new WalletItem(voice.PaymentItemType, voice.PaymentItemId)).Distinct()]));
}
