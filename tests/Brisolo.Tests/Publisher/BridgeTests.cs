/*
 * Checks that calls on the managers arrive on the phone's side with the expected name and
 * arguments. Reflection lists the static methods of the six call tables, Sample makes up their
 * arguments, and AssertArrives invokes a method and compares what the phone recorded. The expected
 * text comes from Exceptions first, then from OtherNames, and otherwise from the method's own
 * name, so a new call needs an entry only where it departs from that rule.
 */
using System.Reflection;
using Zt;

namespace Brisolo.Tests.Publisher;

public sealed class BridgeTests
{
    /// <summary>Every other call is known on the other side by its own name with a small first letter.</summary>
    static readonly Dictionary<string, string> OtherNames = new()
    {
        ["SpecialScreenCheck"] = "checkHasCutout",
        ["GetPackageName"] = "getPkgName",
        ["Fastmark"] = "isCommentSupport",
        ["IsSupportJumpComment"] = "isCommentSupport",
        ["JumpComment"] = "launchAppComment",
        ["setIsShowLog"] = "setLogFlag",
        ["getTasksActivities"] = "getTasksActvitys",
        ["gameSystemGetServerTime"] = "gameSystemServerTime",
        ["SetLoginId"] = "setAccountId",
        ["GetAuthState"] = "authState",
        ["AuthCertify"] = "certification",
        ["OpenWebGLGame"] = "OpenWebGLGame",
        ["RequestPermission"] = "requestPermissions",
        ["OpenRealNameAuth"] = "openAuth",
        ["ShowBlackDialog"] = "checkAndShowDialogIfBlacklist",
        ["Log"] = "d",
        ["SetTjArtifact"] = "setTrackArtifact",
        ["TjPayCharge"] = "TJPayCharge",
        ["TjPayOnAccount"] = "TJPayCharge",
    };

    /// <summary>What arrives of the calls that add, drop or change an argument, by name and number of arguments.</summary>
    static readonly Dictionary<(string, int), string> Exceptions = new()
    {
        [("OpenAd", 5)] = """openYsAd["adName",2,3,4,5]""",
        [("OpenYsAd", 5)] = """openYsAd["adName",2,3,4,5,1]""",
        [("SetHideAdFlag", 1)] = "setHideAdFlag[1]",
        [("ReportUserData", 2)] = """reportUserData["json"]""",
        [("GetReportUserData", 1)] = "getReportUserData[]",
        [("OpenClientCenter", 2)] = """openClientCenter["title","loginId",true]""",
        [("setGameSystemUrl", 2)] = """setGameSystemUrl["url/","version"]""",
        [("gameSystemQuery", 1)] = """gameSystemQuery["loginId","","","",0,0,0,0,null,"","",""]""",
        [("gameSystemLogin", 12)] = """gameSystemLogin["pwd","email","userName",4,5,6,7,"itemList","wxId","wxName","wxHead"]""",
    };

    /// <summary>
    /// xUnit builds a new instance for each test case, so each one connects a phone of its own.
    /// </summary>
    readonly Phone phone = Phone.Connect();

    [Fact]
    public void Each_call_of_each_manager_arrives_under_its_name_with_its_arguments_in_order()
    {
        (Type Table, object? Manager)[] tables =
        [
            (typeof(ADCalls), ADManager.Instance), (typeof(CoreCalls), CoreManager.Instance), (typeof(ToolCalls), ToolManager.Instance),
            (typeof(SocialCalls), SocialManager.Instance), (typeof(TjCalls), TjManager.Instance), (typeof(PayCalls), PayManager.Instance),
        ];
        foreach ((Type table, object? manager) in tables)
            Assert.All(CallsOf(table), call => AssertArrives(call, manager));

        // Assert.All passes on an empty list, so a table without public static methods throws here
        // instead of counting as checked.
        static MethodInfo[] CallsOf(Type table) =>
            table.GetMethods(BindingFlags.Public | BindingFlags.Static) is [_, ..] calls ? calls : throw new InvalidOperationException($"{table} is empty.");
    }

    [Fact]
    public void Some_calls_leave_out_what_the_other_side_does_not_need()
    {
        CoreManager core = CoreManager.Instance!;
        core.OpenFeedback("id", "");
        core.setGameSystemUrl("h/", "10");
        core.RequestPermission(["p1", "p2"], null);
        // The other side gets accountType as the last of the numbers: 1, 2, 3, 4 go in and 2, 3,
        // 4, 1 come out.
        core.gameSystemLogin("open", "name", "head", accountType: 1, lv: 2, level: 3, gold: 4, "items", force: true, null);

        Assert.Equal(
            [
                """openFeedback["id"]""", """setGameSystemUrl["h/"]""", """requestPermissions["p1#p2"]""",
                """gameSystemLogin["","","",2,3,4,1,"items","open","name","head"]""",
            ],
            phone.Calls);
    }

    [Theory]
    [InlineData(AndroidBridge.ClassName, true)]
    [InlineData(AndroidBridge.FallbackClassName, true)]
    [InlineData("none", false)]
    public void Without_a_bridge_class_the_activity_takes_the_calls(string className, bool goesToClass)
    {
        // The activity is a second phone, so the list that holds the call tells which of the two
        // took it.
        var activity = new Phone();
        Java.Connect(new Side(className, phone, activity));

        Assert.Equal("", CoreManager.Instance!.GetChannel());
        Assert.Equal(["getChannel[]"], (goesToClass ? phone : activity).Calls);
    }

    /// <summary>
    /// Makes values that show where they came from: a string is its parameter's name and a number
    /// its position, so OpenAd sends "adName",2,3,4,5. Position 0 is the manager, which
    /// AssertArrives adds itself. A type that is neither string, primitive nor generic throws at
    /// the index and needs a case of its own.
    /// </summary>
    static object Sample(ParameterInfo parameter) => parameter.ParameterType switch
    {
        Type type when type == typeof(string) => parameter.Name!,
        Type type when type == typeof(bool) => true,
        Type type when type.IsPrimitive => Convert.ChangeType(parameter.Position, type),
        Type type when type.GenericTypeArguments[1] == typeof(string) => new Dictionary<string, string> { ["map"] = parameter.Name! },
        _ => new Dictionary<string, object> { ["map"] = parameter.Position },
    };

    void AssertArrives(MethodInfo call, object? manager)
    {
        object[] args = [.. call.GetParameters().Skip(1).Select(Sample)];
        // OpenAd becomes openAd, while names that start with TJ keep their capitals.
        string usualName = call.Name.StartsWith("TJ", StringComparison.Ordinal) ? call.Name : char.ToLowerInvariant(call.Name[0]) + call.Name[1..];
        // One phone serves the whole run through the tables, so earlier calls have to go before
        // the next one is judged.
        phone.Calls.Clear();
        phone.LogLines.Clear();

        call.Invoke(null, [manager, .. args]);

        // The number of arguments is part of the key to tell overloads of one name apart.
        string expected = Exceptions.GetValueOrDefault((call.Name, args.Length)) ?? Phone.Written(OtherNames.GetValueOrDefault(call.Name, usualName), args);
        // Either list may hold the arrival, but together they must hold exactly one entry.
        Assert.Equal([expected], phone.Calls.Concat(phone.LogLines));
    }

    sealed record Side(string ClassName, IJavaObject Class, IJavaObject? currentActivity) : IJavaSide
    {
        public IJavaObject? FindClass(string name) => name == ClassName ? Class : null;
    }
}
