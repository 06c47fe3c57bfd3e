/*
 * Shows the terms, a link that unfolds the details, and a button that agrees. Only Agree asks
 * DataSharing for the reward and hides the invitations; closing without it leaves them in place
 * and plays their tween. OnOpen folds the details away again and records that the window has been
 * seen.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Says what sharing means, and asks. Closing it is a no.</summary>
public sealed class DataSharingView : Window
{
    static readonly string[] Terms = [LocaleKey.BRIGHTDATA_PERMISSION_DESC1, LocaleKey.BRIGHTDATA_PERMISSION_DESC2, LocaleKey.BRIGHTDATA_PERMISSION_DESC3];

    static readonly string[] Details =
    [
        LocaleKey.BRIGHTDATA_PUBLICWEBDATA_DESC1, LocaleKey.BRIGHTDATA_PUBLICWEBDATA_DESC2, LocaleKey.BRIGHTDATA_PUBLICWEBDATA_DESC3,
        LocaleKey.BRIGHTDATA_PUBLICWEBDATA_DESC4, LocaleKey.BRIGHTDATA_PUBLICWEBDATA_DESC5,
    ];

    SceneObject details = null!;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.BRIGHTDATA_PERMISSION_TITLE.Locale());
        SceneObject card = body.AddCard("Terms");
        card.AddParagraph("Text", Lines(Terms));
        Label question = card.AddParagraph("Question", $"<link={BrightDataTMPLink.PublicWebData}>{LocaleKey.BRIGHTDATA_PUBLICWEBDATA_TITLE.Locale()}</link>");
        question.Color = Content.Inks.Blue;
        // PublicWebData has no page address, so its link ends in this callback. The field details
        // is read at the tap, by when the next line has set it.
        question.Object.Add<BrightDataTMPLink>().AskedForDetails = () => details.Active = true;
        details = card.AddParagraph("Details", Lines(Details), TextSizes.Small).Soft().Object;

        string reward = Amounts.Of(ECurrencyType.Jewel, DataSharing.BRIGHT_DATA_JEWEL_COUNT);
        Button agree = body.AddButton("AgreeButton", ButtonColor.Green, $"{LocaleKey.BRIGHTDATA_AGREE.Locale()}  {reward}");
        agree.OnClick(() => Agree(agree.Object));
    }

    /// <summary>
    /// The flag keeps BrightDataNextDayPopupRoutine from marking the offer for somebody who has
    /// seen this window.
    /// </summary>
    protected override void OnOpen() => (details.Active, gameManager.BrightDataPermissionPopupOpen) = (false, true);

    protected override void OnClose() => Array.ForEach(DataSharing.Places, static invitation => invitation.PlayTween());

    static string Lines(string[] keys) => string.Join('\n', keys.Select(static key => key.Locale()));

    void Agree(SceneObject button)
    {
        // Pays only for the first agreement in a save; a later one just hides the invitations and
        // closes.
        DataSharing.GetBrightDataReward(button);
        Array.ForEach(DataSharing.Places, static invitation => invitation.Object.Active = false);
        Close();
    }
}
